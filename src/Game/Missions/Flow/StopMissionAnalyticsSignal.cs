namespace Skyline.Missions.Flow;

/// <summary>The measuring of a campaign mission ends.</summary>
public readonly record struct StopMissionAnalyticsSignal;
