using Skyline.Combat.Senders.Modificators;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Combat.Senders;

/// <summary>Changes to attacks of a certain kind while their unit is in a certain state.</summary>
public sealed class ModificationConfig
{
    public required IUnitCondition Condition { get; init; }

    public required IDamageAttributeCondition DamageAttribute { get; init; }

    public List<AbstractDamageModificator> Modificators { get; init; } = [];
}
