using Skyline.Skills.Framework;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds when the skill counts itself as used, which for a combo is at its last hit.</summary>
public sealed class IsActiveSkillUsed(string skillTypeName) : ActiveSkillCondition(skillTypeName)
{
    protected override bool Check(IActiveSkill skill) => skill.IsUsed;
}
