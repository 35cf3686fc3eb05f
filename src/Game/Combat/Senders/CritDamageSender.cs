/*
 * Compares the crit chance with a random roll on a scale of 0 to 100 and, on success, multiplies
 * the damage by CRIT_VALUE + 1: 0.5 turns 20 into 30.
 */
using Skyline.Units;
using Skyline.Units.Stats;
using Skyline.Utilities.Randomness;

namespace Skyline.Combat.Senders;

/// <summary>Rolls for a critical hit.</summary>
public sealed class CritDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        if (Unit.Stats.GetStat(StatsUtility.CRIT_CHANCE) >= RandomServiceProvider.GetDefault().Range(0, 100))
        {
            args.SentDamage.Data.Damage *= Unit.Stats.GetStat(StatsUtility.CRIT_VALUE) + 1f;
        }
    }
}
