namespace Skyline.Combat.Counters;

/// <summary>All answers of a unit, of one of its stages or of a weapon.</summary>
public sealed class UnitCounterReactionsConfig
{
    public List<UnitCounterReactionConfig> CounterReactions { get; init; } = [];
}
