namespace Skyline.Combat.Counters;

/// <summary>All counters of a unit, of one of its stages or of a weapon.</summary>
public sealed class UnitCounterReactionsConfig
{
    public List<UnitCounterReactionConfig> CounterReactions { get; init; } = [];
}
