namespace Skyline.Units.Stats;

/// <summary>Whom a unit's last attack was sent to.</summary>
public readonly record struct LastAttack(IReadOnlyList<IUnit>? Targets);
