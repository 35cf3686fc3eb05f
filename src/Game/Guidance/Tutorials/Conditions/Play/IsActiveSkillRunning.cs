using Skyline.Skills.Framework;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while the skill runs.</summary>
public sealed class IsActiveSkillRunning(string skillTypeName) : ActiveSkillCondition(skillTypeName)
{
    protected override bool Check(IActiveSkill skill) => skill.Status == SkillStatus.Running;
}
