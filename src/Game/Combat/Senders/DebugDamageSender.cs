using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Lets a developer see the attack as the steps before have left it.</summary>
public sealed class DebugDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    private readonly DamageViewUtility? _view = unit.Body.Transform?.Get<DamageViewUtility>();

    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => _view?.SetAttack(args.SentDamage);
}
