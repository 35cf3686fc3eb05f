namespace Skyline.Missions.Flow;

/// <summary>The measuring of a campaign mission begins.</summary>
public readonly record struct StartMissionAnalyticsSignal;
