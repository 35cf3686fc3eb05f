namespace Skyline.Missions.Flow;

/// <summary>A completed campaign mission is counted; the level is the one that was completed.</summary>
public readonly record struct CampaignMissionCompleteEndSignal(int CompletedLevel);
