namespace Skyline.Missions.Phases;

/// <summary>The one wave of enemies is called off.</summary>
public readonly record struct StopSingleWaveSignal;
