/*
 * Starts the reactions that the damage carries and ends the chain, or passes the hit on if there
 * are none. It doesn't test InterruptAttack, so an earlier handler has to stop hits that shouldn't
 * start reactions.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Starts the reactions that the damage carries, if any.</summary>
public sealed class ReactionsQueueStartHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Reactions queue";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Reactions.Reactions is not { Count: > 0 } reactions)
        {
            return true;
        }

        Unit.CombatManager.ReactionManager.InterruptAll();
        // The chain ends after this call, whatever came of it.
        Unit.CombatManager.ReactionManager.TryStart(reactions);
        return false;
    }
}

/// <summary>Puts a <see cref="ReactionsQueueStartHandler"/> into a chain.</summary>
public sealed class ReactionsQueueStartHandlerBuilder : DamageHandlerBuilder<ReactionsQueueStartHandler>;
