/*
 * Computes stats by passing a base collection through an ordered list of modifiers, each working
 * on the result of the one before. Nothing is cached here, so AllStats and GetStat run the whole
 * chain on each read. Adding a modifier first resets the base entries of the stats it names.
 */
using Skyline.Metagame.Core.Info;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Units.Stats;

/// <summary>Stats that pass through a chain of modifiers on every read.</summary>
public sealed class DecoratedStatsCollection(StatsCollection defaultStatsCollection) : IStats, IStatsDecorator
{
    private readonly List<IStatsDecorator> _allStatsDecorators = [];

    public IReadOnlyList<Stat> AllStats => GetStats(null);

    public void AddStat(Stat stat) => defaultStatsCollection.AddStat(stat);

    public void RemoveStat(Stat stat) => defaultStatsCollection.RemoveStat(stat);

    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat>? incomingStats)
    {
        // The chain starts from its own base and does not use the incoming stats, which is why
        // AllStats can pass null.
        var stats = defaultStatsCollection.AllStats;
        foreach (var decorator in _allStatsDecorators)
        {
            stats = decorator.GetStats(stats);
        }

        return stats;
    }

    public void AddDecoratorAtStart(IStatsDecorator decorator)
    {
        ClearBase(decorator);
        // Position matters: from 5, adding 10 and then doubling gives 30, while doubling first
        // gives 20.
        _allStatsDecorators.Insert(0, decorator);
    }

    public void AddDecoratorAtEnd(IStatsDecorator decorator)
    {
        ClearBase(decorator);
        _allStatsDecorators.Add(decorator);
    }

    /// <summary>
    /// The base entries reset when the modifier was added are not restored.
    /// </summary>
    public void RemoveDecorator(IStatsDecorator decorator) => _allStatsDecorators.Remove(decorator);

    public float GetStat(string name)
    {
        foreach (var stat in AllStats)
        {
            if (stat.Name == name)
            {
                return stat.Value;
            }
        }

        DevLogs.LogError($"Attemp to get uninitialized stat {name}. Returned 0");
        return 0f;
    }

    /// <summary>Once a stat has modifiers, its value comes from them alone.</summary>
    private void ClearBase(IStatsDecorator decorator)
    {
        foreach (var stat in decorator.AllStats)
        {
            defaultStatsCollection.AddStat(new Stat(stat.Name));
        }
    }
}
