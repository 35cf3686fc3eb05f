using Skyline.Units;
using Skyline.Units.Events;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Gives a hero attack power for the damage it takes.</summary>
public sealed class ExtraFocusOnTakingDamagePassiveSkill(ExtraFocusOnTakingDamagePassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<ExtraFocusOnTakingDamagePassiveSkillModel>(model, unit)
{
    protected override void EnableOnUnit() => Unit.Events.Subscribe<SubtractHealthSignal>(OnHealthSubtracted);

    protected override void DisableOnUnit() => Unit.Events.Unsubscribe<SubtractHealthSignal>(OnHealthSubtracted);

    private void OnHealthSubtracted(SubtractHealthSignal signal)
    {
        if (signal.Health > 0 && Unit.Team == UnitType.Player)
        {
            Unit.State.ReceiveAttackPower((float)signal.Health / Model.HpToFocusConvertFactor);
            Unit.Animator.CreateAndPlayEffect(Model.Effect);
        }
    }
}
