using Skyline.Skills.Framework;

namespace Skyline.Combat.Reactions;

/// <summary>A state, such as a flinch or a stun, that controls a unit for a while.</summary>
public interface IUnitReaction
{
    event Action<SkillStatus>? SetState;

    SkillStatus Status { get; }

    /// <summary>Whether the current run handles the unit's death itself.</summary>
    bool HasDeathValidator { get; }

    void Begin(UnitReactionData reactionData);

    /// <summary>Does nothing unless the reaction runs.</summary>
    void Interrupt();

    /// <summary>Sets the status back, of which listeners are told, and leaves the run itself alone.</summary>
    void HideProcess();
}
