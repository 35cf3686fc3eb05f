using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Senders;

/// <summary>Keeps in mind whom the attacker attacked last.</summary>
public sealed class StoreLastTargetDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => Unit.Stats.LastAttack = new LastAttack(args.Handlers);
}
