/*
 * Multiplies the damage in place, so later senders see the scaled value. A stat of 0 counts as 1
 * and leaves the damage unchanged.
 */
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Senders;

/// <summary>Scales the damage by the attacker's own strength.</summary>
public sealed class CalculationsDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        var multiplier = Unit.Stats.GetStat(StatsUtility.BASE_DAMAGE_MULTIPLIER);
        args.SentDamage.Data.Damage *= multiplier == 0f ? 1f : multiplier;
    }
}
