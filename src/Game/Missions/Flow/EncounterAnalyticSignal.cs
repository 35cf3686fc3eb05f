namespace Skyline.Missions.Flow;

/// <summary>An encounter has gone a step further, with what led to it.</summary>
public readonly record struct EncounterAnalyticSignal(EncounterAnalyticStatus Status, int DurationMs, IMissionInfo MissionInfo);
