namespace Skyline.Missions.Phases;

/// <summary>Starts the endless waves of a fight that waits for it.</summary>
public readonly record struct StartInfinityWavesSignal;

/// <summary>Lets the enemies attack, in a fight against a single wave that waits for it.</summary>
public readonly record struct StartSingleWaveSignal;

/// <summary>Ends the waves that <see cref="StartInfinityWavesSignal"/> began.</summary>
public readonly record struct StopInfinityWavesSignal;

/// <summary>The enemies stop the attack that <see cref="StartSingleWaveSignal"/> began.</summary>
public readonly record struct StopSingleWaveSignal;
