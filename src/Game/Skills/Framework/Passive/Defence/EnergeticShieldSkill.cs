using Skyline.Units;
using Skyline.Units.Services;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>The energy shield gadget: keeps the player's shield service supplied with the gadget's upgraded numbers.</summary>
public sealed class EnergeticShieldSkill(EnergeticShieldSkillModel model, IUnit unit, IPlayerEnergeticShieldService shieldService)
    : AbstractPassiveSkill<EnergeticShieldSkillModel>(model, unit)
{
    public float ShieldCooldown => Model.Cooldown + Unit.Stats.GetStat(StatsUtility.GADGET_ENERGETIC_SHIELD_COOLDOWN);

    public int ShieldStrength => Model.Strength + (int)Unit.Stats.GetStat(StatsUtility.GADGET_ENERGETIC_SHIELD_STRENGTH);

    public bool ShouldBeReflected => Unit.Stats.GetStat(StatsUtility.GADGET_ENERGETIC_SHIELD_REFLECTION) != 0f;

    protected override void EnableOnUnit()
    {
        shieldService.SetPlayer(Unit.Stats.Preset);
        Unit.CombatManager.PassiveSkills.OnActivated += UpdateStats;
        Unit.CombatManager.PassiveSkills.OnDeactivated += UpdateStats;
    }

    protected override void DisableOnUnit()
    {
        shieldService.SetPlayer(null);
        Unit.CombatManager.PassiveSkills.OnActivated -= UpdateStats;
        Unit.CombatManager.PassiveSkills.OnDeactivated -= UpdateStats;
    }

    private void UpdateStats(IPassiveSkill changed) =>
        shieldService.UpdateStats(ShieldCooldown, ShieldStrength, ShouldBeReflected, Model.BreakPriority, Model.ReflectionDamage);
}
