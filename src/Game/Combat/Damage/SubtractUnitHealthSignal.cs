using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Damage;

/// <summary>A unit lost health.</summary>
public readonly record struct SubtractUnitHealthSignal(
    IUnit Unit, IUnit? Sender, int Health, IReadOnlyList<DamageAttribute> DamageAttributes);
