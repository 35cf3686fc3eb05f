namespace Skyline.Missions.Flow;

/// <summary>The player completed an encounter.</summary>
public readonly record struct EncounterCompletedSignal;
