using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Makes a unit gain more attack power while its health is low.</summary>
public sealed class ExtraAttackPowerForHealthSkill(ExtraAttackPowerForHealthModel model, IUnit unit)
    : AbstractPassiveSkill<ExtraAttackPowerForHealthModel>(model, unit)
{
    private readonly UpdateStatsDecorator _bonusAttackPower =
        new(new StatOperationModel(StatsUtility.ATTACK_POWER_HEALTH_BONUS_SCALER, model.AttackPowerBonus, StatOperation.Plus));

    private bool _isBonusAdded;

    private bool IsHealthLow => Unit.Health.Normalize <= Model.HealthForEnable;

    public override void HandleEvent(UnitEvent eventType)
    {
        if (IsActive && eventType == UnitEvent.HealthChanged)
        {
            SetBonus(IsHealthLow);
        }
    }

    protected override void EnableOnUnit() => SetBonus(IsHealthLow);

    protected override void DisableOnUnit() => SetBonus(false);

    private void SetBonus(bool isAdded)
    {
        if (isAdded && !_isBonusAdded)
        {
            Unit.Stats.AddFirstModificator(_bonusAttackPower);
        }
        else if (!isAdded && _isBonusAdded)
        {
            Unit.Stats.RemoveModificator(_bonusAttackPower);
        }

        _isBonusAdded = isAdded;
    }
}
