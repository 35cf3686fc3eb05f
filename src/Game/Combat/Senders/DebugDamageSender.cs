using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Records the attack at this point of the chain, for debugging.</summary>
public sealed class DebugDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    private readonly DamageViewUtility? _view = unit.Body.Transform?.Get<DamageViewUtility>();

    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) => _view?.SetAttack(args.SentDamage);
}
