using Skyline.Skills.Framework;

namespace Skyline.Combat.Reactions;

/// <summary>A unit's reactions: one object a kind, used again for every run.</summary>
public interface IUnitReactionManager
{
    event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    bool HasActive { get; }

    IEnumerable<IUnitReaction> ActiveReactions { get; }

    /// <summary>What still waits for its turn.</summary>
    IEnumerable<IUnitReaction> StoredSequence { get; }

    /// <summary>Whether what runs or waits will decide by itself if the unit dies.</summary>
    bool HandlesDeath { get; }

    void InterruptAll();

    /// <summary>Replaces what waits, and starts the first at once.</summary>
    void TryStart(IReadOnlyList<UnitReactionData> reactionsData);

    T GetReaction<T>() where T : class, IUnitReaction;

    IUnitReaction GetReaction(Type reactionType);
}
