namespace Skyline.Missions.Flow;

/// <summary>An encounter's status changed, with the reason.</summary>
public readonly record struct EncounterAnalyticSignal(EncounterAnalyticStatus Status, int DurationMs, IMissionInfo MissionInfo);

/// <summary>The player completed an encounter.</summary>
public readonly record struct EncounterCompletedSignal;

/// <summary>An encounter's status changed.</summary>
public readonly record struct EncounterStatusChangedSignal(IMissionInfo MissionInfo, EncounterStatus Status);

/// <summary>The hero's sense asks for an encounter nearby.</summary>
public readonly record struct ForceSpawnEncounterSignal;
