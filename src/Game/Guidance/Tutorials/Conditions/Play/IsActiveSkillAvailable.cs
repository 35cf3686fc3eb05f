using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds when the skill could be used now, on a suitable target.</summary>
public sealed class IsActiveSkillAvailable(string skillTypeName) : ActiveSkillCondition(skillTypeName)
{
    /// <summary>A target with any of these is not suitable.</summary>
    public IReadOnlyList<UnitAttribute> ExcludeUnitAttributes { get; init; } = [];

    public bool IsUnitTargetRequired { get; init; }

    protected override bool Check(IActiveSkill skill) =>
        skill.IsAvailable(skill.Family, ButtonState.None)
        && (skill.FoundTargets is [var target, ..] ? !target.State.Attributes.HasAny(ExcludeUnitAttributes) : !IsUnitTargetRequired);
}
