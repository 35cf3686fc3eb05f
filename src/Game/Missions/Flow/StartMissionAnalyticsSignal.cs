namespace Skyline.Missions.Flow;

/// <summary>Starts the analytics of a campaign mission.</summary>
public readonly record struct StartMissionAnalyticsSignal;
