using Skyline.Combat.Damage;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Life;

/// <summary>Lets a dying unit live until the skill that killed it has ended.</summary>
internal sealed class UnitDeathListener
{
    private readonly IUnit _unit;
    private readonly DamageTemporaryData _hit;
    private readonly IActiveSkill _killingSkill;

    private UnitDeathListener(IUnit unit, DamageTemporaryData hit)
    {
        _unit = unit;
        _hit = hit;
        _killingSkill = hit.Skill!;
        _killingSkill.SubscribeOnSetStatus(OnStatusChanged);
    }

    /// <summary>Kills at once and returns null if no such skill is running, or runs again.</summary>
    public static UnitDeathListener? KillAfterSkill(IUnit unit)
    {
        if (unit.Stats.LastHit.Damage?.TemporaryData is { Skill: { Status: SkillStatus.Running } skill } hit
            && skill.UseCount == hit.SkillUse)
        {
            return new UnitDeathListener(unit, hit);
        }

        unit.DeathHandler.Death();
        return null;
    }

    public void Clear() => _killingSkill.UnSubscribeOnSetStatus(OnStatusChanged);

    private void OnStatusChanged(SkillStatus status)
    {
        if (status is SkillStatus.Failed or SkillStatus.Success)
        {
            Clear();
            _hit.Skill = null;
            _unit.DeathHandler.Death();
        }
    }
}
