using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A node of a skill tree.</summary>
public sealed class SkillSlot(Skill skill, bool isUnlocked)
{
    public Skill Skill { get; } = AssertUtils.Required(skill);

    /// <summary>Whether the node's prerequisites are met.</summary>
    public bool IsUnlocked { get; } = isUnlocked;
}
