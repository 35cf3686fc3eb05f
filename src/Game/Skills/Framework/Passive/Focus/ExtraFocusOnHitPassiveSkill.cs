using Skyline.Combat.Damage;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Gives a hero extra attack power for the damage it deals.</summary>
public sealed class ExtraFocusOnHitPassiveSkill(ExtraFocusOnHitPassiveSkillModel model, IUnit unit, SignalBus signalBus)
    : AbstractPassiveSkill<ExtraFocusOnHitPassiveSkillModel>(model, unit)
{
    private readonly DisposableGroup _subscriptions = new();

    protected override void EnableOnUnit() => signalBus.Subscribe<SubtractUnitHealthSignal>(OnHealthSubtracted).AddTo(_subscriptions);

    protected override void DisableOnUnit() => _subscriptions.Dispose();

    private void OnHealthSubtracted(SubtractUnitHealthSignal signal)
    {
        if (signal.Sender == Unit && signal.Health > 0 && Unit.Team == UnitType.Player
            && !Model.DisallowedDamageAttributes.Exists(signal.DamageAttributes.Contains))
        {
            Unit.State.ReceiveAttackPower(Model.FocusScaler * signal.Health / Model.HpToFocusConvertFactor);
            Unit.Animator.CreateAndPlayEffect(Model.Effect);
        }
    }
}
