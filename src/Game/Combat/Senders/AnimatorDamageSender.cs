using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Lets the attacker's figure know that its blow lands.</summary>
public sealed class AnimatorDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => Unit.Animator.HandleAction("sendDamage");
}
