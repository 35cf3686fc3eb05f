using Skyline.Presentation.Input;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>What the skill task managers of both sides share.</summary>
public abstract class AbstractSkillTaskManager : ISkillTaskManager
{
    protected AbstractSkillTaskManager(IUnit unit, IActiveSkillsManager skillsManager, IReadOnlyList<ActiveSkillModel> baseSkills)
    {
        Unit = unit;
        SkillsManager = skillsManager;
        foreach (var skill in baseSkills)
        {
            skillsManager.Add(skill);
        }
    }

    protected IUnit Unit { get; }

    protected IActiveSkillsManager SkillsManager { get; }

    public virtual void Initialize()
    {
    }

    public abstract IActiveSkill? GetPreparedSkill(string familyName);

    public virtual void HandleEvent(string familyName, ButtonState state, float duration)
    {
    }

    public abstract SkillResponseType StartSkill(IActiveSkill skill, ButtonState state, params object[] args);
}
