namespace Skyline.Missions.Phases;

/// <summary>The one wave of enemies that waits may come.</summary>
public readonly record struct StartSingleWaveSignal;
