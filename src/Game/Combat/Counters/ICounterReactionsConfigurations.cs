namespace Skyline.Combat.Counters;

/// <summary>All rules for answers, in the order in which they are tried.</summary>
public interface ICounterReactionsConfigurations
{
    IReadOnlyList<CounterReactionConfig> CounterReactions { get; }
}
