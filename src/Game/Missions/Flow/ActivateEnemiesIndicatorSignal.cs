namespace Skyline.Missions.Flow;

/// <summary>Asks to highlight all enemies.</summary>
public readonly record struct ActivateEnemiesIndicatorSignal;
