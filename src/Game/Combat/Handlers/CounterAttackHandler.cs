/*
 * Starts the first configured counter reaction that can run against a hit that would interrupt the
 * victim. It then clears InterruptAttack, so later handlers that test the flag don't start a
 * flinch or knockdown, while the chain itself goes on. An earlier handler must have set the flag,
 * because it defaults to false.
 */
using Skyline.Combat.Counters;
using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Combat.Handlers;

/// <summary>Lets the victim counter the hit instead of flinching.</summary>
public sealed class CounterAttackHandler(IUnit unit, ICounterReactionsConfigurations configurations) : LinearDamageHandler(unit)
{
    /// <summary>
    /// Copied when the handler is built. The order is the priority, since the first config that can
    /// run wins.
    /// </summary>
    private readonly CounterReactionConfig[] _counterReactionsConfigs = [.. configurations.CounterReactions];

    public override string Name => "Counter Reactions handler";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        // A victim with a dead attribute doesn't counter, and the flag stays true for the handlers
        // that follow.
        if (!args.InterruptAttack || UnitUtils.HasAnyAttribute(Unit, UnitAttributesUtility.DeadAttributes))
        {
            return;
        }

        foreach (var config in _counterReactionsConfigs)
        {
            if (config.CanRun(Unit, receivedDamage.Data.Attributes))
            {
                args.InterruptAttack = false;
                Unit.CombatManager.ReactionManager.InterruptAll();
                Unit.CombatManager.CounterReactions.Run(config);
                Unit.Events.Fire(new StartCounterReactionSignal(config.CounterReaction));
                return;
            }
        }
    }
}

/// <summary>Puts a <see cref="CounterAttackHandler"/> into a chain.</summary>
public sealed class CounterAttackHandlerBuilder : DamageHandlerBuilder<CounterAttackHandler>;
