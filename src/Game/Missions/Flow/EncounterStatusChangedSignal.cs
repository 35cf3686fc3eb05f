namespace Skyline.Missions.Flow;

/// <summary>An encounter's status changed.</summary>
public readonly record struct EncounterStatusChangedSignal(IMissionInfo MissionInfo, EncounterStatus Status);
