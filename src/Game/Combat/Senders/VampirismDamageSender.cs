using Skyline.Combat.Life;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;
using Skyline.Units.Stats;
using Skyline.Utilities.Randomness;

namespace Skyline.Combat.Senders;

/// <summary>Lets some attacks heal the attacker.</summary>
public sealed class VampirismDamageSender(IUnit unit, ICombatMessagesReceiver combatMessagesReceiver) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        if (args.Handlers.Count == 0
            || Unit.Stats.GetStat(StatsUtility.VAMPIRISM_CHANCE) < RandomServiceProvider.GetGlobal().Range(0, 100))
        {
            return;
        }

        var amount = Unit.Stats.GetStat(StatsUtility.VAMPIRISM_VALUE) * args.SentDamage.Data.Damage;

        // A chance of 0 still succeeds on a draw of 0, so units without life steal get here too. Nothing saves whoever is dying.
        if (amount <= 0f || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying))
        {
            return;
        }

        Unit.Health.Receive(amount, RestoreHealthMethod.Vampirism);
        combatMessagesReceiver.BuildMessage(Unit, CombatMessageType.Vampirism, (int)amount, Unit);
    }
}
