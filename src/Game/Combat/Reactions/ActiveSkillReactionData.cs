using Skyline.Skills.Framework;

namespace Skyline.Combat.Reactions;

/// <summary>The unit uses a skill.</summary>
public sealed class ActiveSkillReactionData : UnitReactionData
{
    public required ActiveSkillModel Skill { get; set; }
}
