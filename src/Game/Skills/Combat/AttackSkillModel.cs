using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>The basic attack of a hero or an enemy: one combo.</summary>
public class AttackSkillModel : ActiveSkillModel
{
    /// <summary>The first attack always leads into the next.</summary>
    public bool ContinueFirstAttack { get; init; }

    /// <summary>Seconds of rest after a final hit.</summary>
    public float FinalAttackDuration { get; init; }

    public ComboModel? Combo { get; set; }

    public override float AttackImpact => Combo?.Attacks.Sum(static attack => attack.Data.Damage) ?? 0f;

    public override IActiveSkill CreateSkill(IUnit unit, Container container)
    {
        var configProvider = container.Resolve<IConfigProviderService>();
        if (unit.Team == UnitType.Player)
        {
            return new ActiveAttackSkill(unit, this, Combo, configProvider);
        }

        return Combo is { UseSingleAnimation: true }
            ? new BotSingleComboAttackSkill(unit, this, Combo, configProvider)
            : new BotActiveAttackSkill(unit, this, Combo, configProvider);
    }
}
