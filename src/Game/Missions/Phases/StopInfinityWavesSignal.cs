namespace Skyline.Missions.Phases;

/// <summary>The last of the endless waves has come.</summary>
public readonly record struct StopInfinityWavesSignal;
