/*
 * Starts a knockdown and ends the chain when an interrupting hit has the KnockDown attribute;
 * otherwise the hit passes on untouched.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers;

/// <summary>Starts a knockdown if the damage has that attribute.</summary>
public sealed class KnockDownReactionStartHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Knockdown start attempt";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!args.InterruptAttack || !receivedDamage.HasAttributes(DamageAttributesUtility.KnockDown))
        {
            return true;
        }

        // Interrupting comes first so that it reaches the old reactions and not the new knockdown.
        // Returning false then keeps later handlers from starting another reaction over it.
        Unit.CombatManager.ReactionManager.InterruptAll();
        Unit.CombatManager.StartReactions(new KnockdownReactionData());
        return false;
    }
}

/// <summary>Puts a <see cref="KnockDownReactionStartHandler"/> into a chain.</summary>
public sealed class KnockDownReactionStartHandlerBuilder : DamageHandlerBuilder<KnockDownReactionStartHandler>;
