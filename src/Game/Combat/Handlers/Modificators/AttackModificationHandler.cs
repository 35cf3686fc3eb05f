/*
 * Applies its modificators when the victim and damage conditions both pass and no piercing
 * condition matches. They change the DamageObject itself, so later handlers work with the result.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>A rule for victims in a certain state: it changes the damage that they take.</summary>
public sealed class AttackModificationHandler(IUnit unit, AttackModificationHandlerBuilder config) : LinearDamageHandler(unit)
{
    /// <summary>
    /// Created once per handler and reused for each hit, so state kept in a modificator would
    /// outlast the hit.
    /// </summary>
    private readonly List<IAttackModificator> _modificators = config.Modificators.ConvertAll(static data => data.CreateModificator());

    public override string Name => config.HandlerName;

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var attributes = receivedDamage.Data.Attributes;
        if (!config.AllowedUnitAttributesCondition.IsPassed(Unit)
            || !config.TriggerDamageCondition.IsPassed(attributes)
            || config.PiercingDamageCondition?.IsPassed(attributes) == true)
        {
            return;
        }

        // List order matters, since a later modificator works on what an earlier one left.
        foreach (var modificator in _modificators)
        {
            modificator.Modify(receivedDamage);
        }
    }
}
