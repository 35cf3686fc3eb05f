namespace Skyline.Missions.Flow;

/// <summary>The hero's sense asks for an encounter nearby.</summary>
public readonly record struct ForceSpawnEncounterSignal;
