using Skyline.Skills.Framework;

namespace Skyline.Combat.Reactions;

/// <summary>Something that takes hold of a unit for a while.</summary>
public interface IUnitReaction
{
    event Action<SkillStatus>? SetState;

    SkillStatus Status { get; }

    /// <summary>Whether the present run decides by itself if the unit dies.</summary>
    bool HasDeathValidator { get; }

    void Begin(UnitReactionData reactionData);

    void Interrupt();
}
