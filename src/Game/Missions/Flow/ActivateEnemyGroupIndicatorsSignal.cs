using Skyline.Ai;

namespace Skyline.Missions.Flow;

/// <summary>Asks to highlight a group of enemies.</summary>
public readonly record struct ActivateEnemyGroupIndicatorsSignal(EnemyGroupId GroupId);
