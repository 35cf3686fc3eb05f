using Skyline.Units.Attributes;

namespace Skyline.Units.Conditions;

/// <summary>Lets through hits of a kind, to units of a kind.</summary>
public sealed class CanPierceDamageCondition : ICanPierceDamageCondition
{
    public IUnitCondition? AttributesCondition { get; init; }

    public IDamageAttributeCondition? AttackCondition { get; init; }

    public bool IsPassed(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes) =>
        (AttackCondition?.IsPassed(damageAttributes) ?? true) && (AttributesCondition?.IsPassed(unit) ?? true);
}
