using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Conditions;
using Skyline.Units.Detection;

namespace Skyline.Units.Areas;

/// <summary>Makes a unit use a skill, adding it first if needed.</summary>
public sealed class UnitDetectorAreaSkillAction : IUnitDetectorAreaAction
{
    public required IUnitCondition LaunchCondition { get; init; }

    public bool StopAllSkills { get; init; }

    public required ActiveSkillModel SkillModel { get; init; }

    public bool TryStart(IUnit unit)
    {
        if (!LaunchCondition.IsPassed(unit))
        {
            return false;
        }

        var skills = unit.CombatManager.ActiveSkills;
        if (StopAllSkills)
        {
            skills.InterruptAll();
        }

        var skill = skills.Get(SkillModel);
        (skill.Key == SkillModel.SkillKey ? skill : skills.Add(SkillModel)).Use(ButtonState.None);
        return true;
    }
}
