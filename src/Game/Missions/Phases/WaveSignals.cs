namespace Skyline.Missions.Phases;

/// <summary>Enemies come wave after wave from now on.</summary>
public readonly record struct StartInfinityWavesSignal;

/// <summary>The one wave of enemies that waits may come.</summary>
public readonly record struct StartSingleWaveSignal;

/// <summary>The last of the endless waves has come.</summary>
public readonly record struct StopInfinityWavesSignal;

/// <summary>The one wave of enemies is called off.</summary>
public readonly record struct StopSingleWaveSignal;
