namespace Skyline.Missions.Flow;

/// <summary>The player goes on after a death.</summary>
public readonly record struct CampaignMissionContinueSignal;
