using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Combat.Counters;

/// <summary>When a unit may counter a hit.</summary>
public sealed class CounterReactionLaunchCondition
{
    public required IUnitCondition AllowedUnitAttributesCondition { get; init; }

    public required IDamageAttributeCondition TriggerDamageCondition { get; init; }

    /// <summary>Damage that can't be countered.</summary>
    public IDamageAttributeCondition? PiercingDamageCondition { get; init; }

    public bool CanRun(IUnit unit, IReadOnlyList<DamageAttribute> attributes) =>
        AllowedUnitAttributesCondition.IsPassed(unit)
        && TriggerDamageCondition.IsPassed(attributes)
        && !(PiercingDamageCondition?.IsPassed(attributes) ?? false);
}
