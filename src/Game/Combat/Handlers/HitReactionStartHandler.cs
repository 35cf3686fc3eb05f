/*
 * Replaces the victim's running reactions with a hit reaction built from the damage, but only if
 * InterruptAttack is still true at this point. An earlier handler can clear the flag, as a counter
 * does; the chain goes on either way.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Lets the victim flinch.</summary>
public sealed class HitReactionStartHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Hit or Stun effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (args.InterruptAttack)
        {
            Unit.CombatManager.ReactionManager.InterruptAll();
            Unit.CombatManager.StartReactions(new HitReactionData(receivedDamage));
        }
    }
}

/// <summary>Puts a <see cref="HitReactionStartHandler"/> into a chain.</summary>
public sealed class HitReactionStartHandlerBuilder : DamageHandlerBuilder<HitReactionStartHandler>;
