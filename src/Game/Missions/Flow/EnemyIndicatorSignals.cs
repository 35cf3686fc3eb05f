using Skyline.Ai;

namespace Skyline.Missions.Flow;

/// <summary>Asks to highlight all enemies.</summary>
public readonly record struct ActivateEnemiesIndicatorSignal;

/// <summary>Asks to highlight a group of enemies.</summary>
public readonly record struct ActivateEnemyGroupIndicatorsSignal(EnemyGroupId GroupId);

/// <summary>Asks to end the highlights of enemies.</summary>
public readonly record struct DeactivateEnemyIndicatorsSignal;
