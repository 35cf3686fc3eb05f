using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A skill in its place in a tree.</summary>
public sealed class SkillSlot(Skill skill, bool isUnlocked)
{
    public Skill Skill { get; } = AssertUtils.Required(skill);

    /// <summary>Whether the way to this place is open.</summary>
    public bool IsUnlocked { get; } = isUnlocked;
}
