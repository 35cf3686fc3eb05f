using Skyline.Presentation.Input;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>Tells an enemy's brain which skill is ready; the brain starts it by itself.</summary>
public sealed class EnemySkillTaskManager(IUnit unit, IActiveSkillsManager skillsManager, IReadOnlyList<ActiveSkillModel> baseSkills)
    : AbstractSkillTaskManager(unit, skillsManager, baseSkills)
{
    private static readonly EmptySkill EmptySkill = new();

    /// <summary>Null while a skill runs; an empty skill if none is ready.</summary>
    public override IActiveSkill? GetPreparedSkill(string familyName)
    {
        if (SkillsManager.HasRunningSkill)
        {
            return null;
        }

        foreach (var skill in SkillsManager.AllSkills)
        {
            if (skill.IsAvailable(familyName, ButtonState.None))
            {
                return skill;
            }
        }

        return EmptySkill;
    }

    public override SkillResponseType StartSkill(IActiveSkill skill, ButtonState state, params object[] args) =>
        throw new NotImplementedException("An enemy's skills are started by its brain.");
}
