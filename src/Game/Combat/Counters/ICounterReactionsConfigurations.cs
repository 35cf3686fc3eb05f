namespace Skyline.Combat.Counters;

/// <summary>All counter rules, in the order in which they are tried.</summary>
public interface ICounterReactionsConfigurations
{
    IReadOnlyList<CounterReactionConfig> CounterReactions { get; }
}
