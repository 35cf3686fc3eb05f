namespace Skyline.Missions.Flow;

/// <summary>A campaign mission is ready to begin.</summary>
public readonly record struct CampaignMissionPreparedSignal;
