/*
 * Describes one damage rule and passes itself to each handler it builds, which reads the name and
 * conditions from here. The modificators differ: each handler creates its own set from this list.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Settings of an <see cref="AttackModificationHandler"/>.</summary>
public sealed class AttackModificationHandlerBuilder : AbstractDamageHandlerBuilder
{
    public string HandlerName { get; init; } = "AttackModification";

    public required IUnitCondition AllowedUnitAttributesCondition { get; init; }

    /// <summary>
    /// Tested against the attributes that the hit has on arrival, which an earlier rule may have
    /// changed.
    /// </summary>
    public required IDamageAttributeCondition TriggerDamageCondition { get; init; }

    /// <summary>Damage that the rule ignores.</summary>
    public IDamageAttributeCondition? PiercingDamageCondition { get; init; }

    public List<AbstractAttackModificatorData> Modificators { get; init; } = [];

    public override string Name => HandlerName;

    public override IDamageHandler Build(IUnit unit, Container container) => new AttackModificationHandler(unit, this);
}
