/*
 * Interrupts the victim's running reactions when the hit interrupts and the victim has no dead
 * attribute. It starts nothing itself and leaves the flag as it is, so later handlers can still
 * act on the interruption.
 */
using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers;

/// <summary>Interrupts the victim's reactions.</summary>
public sealed class InterruptReactionsHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Try interrupt reactions";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (args.InterruptAttack && !UnitUtils.HasAnyAttribute(Unit, UnitAttributesUtility.DeadAttributes))
        {
            Unit.CombatManager.ReactionManager.InterruptAll();
        }
    }
}

/// <summary>Puts an <see cref="InterruptReactionsHandler"/> into a chain.</summary>
public sealed class InterruptReactionsHandlerBuilder : DamageHandlerBuilder<InterruptReactionsHandler>;
