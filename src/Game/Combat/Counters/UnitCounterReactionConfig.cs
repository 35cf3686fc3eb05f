using Skyline.Combat.Reactions;

namespace Skyline.Combat.Counters;

/// <summary>A unit's reactions for one kind of counter.</summary>
public sealed class UnitCounterReactionConfig
{
    public required CounterReactionType CounterReaction { get; init; }

    public List<UnitReactionData> Reactions { get; init; } = [];
}
