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

    /// <summary>Does nothing unless the reaction runs.</summary>
    void Interrupt();

    /// <summary>Lets the reaction look as if it had never run.</summary>
    void HideProcess();
}
