using Skyline.Combat.Damage;
using Skyline.Engine.Core.Signals;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Gives a hero extra attack power for the damage it deals.</summary>
public sealed class ExtraFocusOnHitPassiveSkill(ExtraFocusOnHitPassiveSkillModel model, IUnit unit, SignalBus signalBus)
    : AbstractPassiveSkill<ExtraFocusOnHitPassiveSkillModel>(model, unit)
{
    protected override void EnableOnUnit() => signalBus.Subscribe<SubtractUnitHealthSignal>(OnHealthSubtracted);

    protected override void DisableOnUnit() => signalBus.Unsubscribe<SubtractUnitHealthSignal>(OnHealthSubtracted);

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
