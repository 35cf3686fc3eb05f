using Skyline.Combat.Reactions;
using Skyline.Units;

namespace Skyline.Combat.Counters;

/// <inheritdoc cref="ICounterReactionsManager"/>
public sealed class CounterReactionsManager(IUnit unit) : ICounterReactionsManager
{
    private readonly List<UnitCounterReactionConfig> _counterReactionConfigs = [];

    public void Run(CounterReactionConfig config)
    {
        if (GetReactions(config.CounterReaction) is { } reactions && !unit.CombatManager.ReactionManager.HasActive)
        {
            unit.CombatManager.ReactionManager.TryStart(reactions);
        }
    }

    public void Add(UnitCounterReactionConfig config) => _counterReactionConfigs.Add(config);

    public void Remove(UnitCounterReactionConfig config) => _counterReactionConfigs.Remove(config);

    public IReadOnlyList<UnitReactionData>? GetReactions(CounterReactionType type) =>
        _counterReactionConfigs.Find(config => config.CounterReaction == type)?.Reactions;
}
