namespace Skyline.Missions.Phases;

/// <summary>Enemies come wave after wave from now on.</summary>
public readonly record struct StartInfinityWavesSignal;
