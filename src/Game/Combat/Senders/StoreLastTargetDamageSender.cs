using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Senders;

/// <summary>Stores the attacker's last target.</summary>
public sealed class StoreLastTargetDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => Unit.Stats.LastAttack = new LastAttack(args.Handlers);
}
