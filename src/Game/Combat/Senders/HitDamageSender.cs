using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Combat.Senders;

/// <summary>Delivers the hit to all victims.</summary>
public sealed class HitDamageSender(IUnit unit, ICombatMessagesReceiver combatMessagesReceiver) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        if (args.Handlers.Count == 0)
        {
            combatMessagesReceiver.BuildMessage(Unit, CombatMessageType.Miss, 0, Unit);
            return;
        }

        for (var i = 0; i < args.Handlers.Count; i++)
        {
            // Copied, because a victim's defence modifies it.
            args.Handlers[i].CombatManager.TakeHit(new DamageObject(args.SentDamage));
        }
    }
}
