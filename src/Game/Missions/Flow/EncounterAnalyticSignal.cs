namespace Skyline.Missions.Flow;

/// <summary>An encounter's status changed, with the reason.</summary>
public readonly record struct EncounterAnalyticSignal(EncounterAnalyticStatus Status, int DurationMs, IMissionInfo MissionInfo);
