namespace Skyline.Combat.Counters;

/// <inheritdoc cref="ICounterReactionsConfigurations"/>
public sealed class CounterReactionsConfig : ICounterReactionsConfigurations
{
    public List<CounterReactionConfig> CounterReactions { get; init; } = [];

    IReadOnlyList<CounterReactionConfig> ICounterReactionsConfigurations.CounterReactions => CounterReactions;
}
