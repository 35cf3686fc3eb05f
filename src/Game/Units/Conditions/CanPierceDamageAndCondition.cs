using Skyline.Units.Attributes;

namespace Skyline.Units.Conditions;

/// <summary>Passes when all its rules do.</summary>
public sealed class CanPierceDamageAndCondition : ICanPierceDamageCondition
{
    public List<ICanPierceDamageCondition> AndConditions { get; init; } = [];

    public bool IsPassed(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes) =>
        AndConditions.TrueForAll(condition => condition.IsPassed(unit, damageAttributes));
}
