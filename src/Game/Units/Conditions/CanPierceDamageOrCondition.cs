using Skyline.Units.Attributes;

namespace Skyline.Units.Conditions;

/// <summary>Passes when one of its rules does.</summary>
public sealed class CanPierceDamageOrCondition : ICanPierceDamageCondition
{
    public List<ICanPierceDamageCondition> OrConditions { get; init; } = [];

    public bool IsPassed(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes) =>
        OrConditions.Exists(condition => condition.IsPassed(unit, damageAttributes));
}
