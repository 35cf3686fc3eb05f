namespace Skyline.Missions.Flow;

/// <summary>An encounter has gone a step further.</summary>
public readonly record struct EncounterStatusChangedSignal(IMissionInfo MissionInfo, EncounterStatus Status);
