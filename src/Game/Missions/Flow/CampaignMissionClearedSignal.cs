namespace Skyline.Missions.Flow;

/// <summary>The phases of a campaign mission have been cleared, after its end or in the middle of it.</summary>
public readonly record struct CampaignMissionClearedSignal;
