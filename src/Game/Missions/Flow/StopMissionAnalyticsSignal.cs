namespace Skyline.Missions.Flow;

/// <summary>Stops the analytics of a campaign mission.</summary>
public readonly record struct StopMissionAnalyticsSignal;
