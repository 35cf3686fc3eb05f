namespace Skyline.Missions.Flow;

/// <summary>A campaign mission is over and about to be counted.</summary>
public readonly record struct CampaignMissionCompleteStartSignal(int CompletedLevel);
