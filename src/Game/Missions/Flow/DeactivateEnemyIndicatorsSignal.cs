namespace Skyline.Missions.Flow;

/// <summary>Asks to end the highlights of enemies.</summary>
public readonly record struct DeactivateEnemyIndicatorsSignal;
