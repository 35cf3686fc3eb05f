using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Notifies the attacker's animator that the attack lands.</summary>
public sealed class AnimatorDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => Unit.Animator.HandleAction("sendDamage");
}
