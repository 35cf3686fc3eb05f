namespace Skyline.Combat.Counters;

/// <summary>A unit's counters to hits.</summary>
public interface ICounterReactionsManager
{
    void Run(CounterReactionConfig config);

    void Add(UnitCounterReactionConfig config);

    void Remove(UnitCounterReactionConfig config);
}
