using Skyline.Combat.Reactions;

namespace Skyline.Combat.Counters;

/// <summary>A unit's own answer of one kind.</summary>
public sealed class UnitCounterReactionConfig
{
    public required CounterReactionType CounterReaction { get; init; }

    public List<UnitReactionData> Reactions { get; init; } = [];
}
