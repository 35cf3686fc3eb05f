namespace Skyline.Skills.Framework.Usage;

/// <summary>The skills that may follow another, or cut it.</summary>
public sealed class SkillSequenceRule
{
    public required ActiveSkillModel Skill { get; init; }

    public List<ActiveSkillModel> NextAvailableSkills { get; init; } = [];
}
