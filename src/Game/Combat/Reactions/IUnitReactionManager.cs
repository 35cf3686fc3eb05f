using Skyline.Skills.Framework;

namespace Skyline.Combat.Reactions;

/// <summary>A unit's reactions: one reused instance per type.</summary>
public interface IUnitReactionManager
{
    event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    bool HasActive { get; }

    IEnumerable<IUnitReaction> ActiveReactions { get; }

    /// <summary>The queued reactions.</summary>
    IEnumerable<IUnitReaction> StoredSequence { get; }

    /// <summary>Whether a running or queued reaction handles the unit's death.</summary>
    bool HandlesDeath { get; }

    void InterruptAll();

    /// <summary>Replaces the queue and starts its first reaction.</summary>
    void TryStart(IReadOnlyList<UnitReactionData> reactionsData);

    T GetReaction<T>() where T : class, IUnitReaction;

    IUnitReaction GetReaction(Type reactionType);
}
