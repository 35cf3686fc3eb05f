using Skyline.Skills.Framework.Passive;

namespace Skyline.Combat.Reactions;

/// <summary>The unit gains a passive skill.</summary>
public sealed class PassiveSkillReactionData : UnitReactionData
{
    public required PassiveSkillModel Skill { get; set; }
}
