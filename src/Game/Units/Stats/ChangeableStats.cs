/*
 * Answers stat lookups from a stored result, so that reads do not run the modifier chain. Adding
 * or removing a modifier updates the underlying collection, and Refresh then stores the new result
 * and raises Changed with the names of the modifier's stats.
 */
using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>Cached stats with modifiers; recalculated only when a modifier is added or removed.</summary>
internal sealed class ChangeableStats(DecoratedStatsCollection stats)
{
    private IReadOnlyList<Stat> _cached = stats.AllStats;

    public event Action<string[]>? Changed;

    public float GetStat(string statName)
    {
        for (var i = 0; i < _cached.Count; i++)
        {
            if (_cached[i].Name == statName)
            {
                return _cached[i].Value;
            }
        }

        // An unknown stat reads as 0 without an error being logged.
        return 0f;
    }

    public void AddFirst(UpdateStatsDecorator decorator)
    {
        stats.AddDecoratorAtStart(decorator);
        Refresh(decorator);
    }

    public void AddLast(UpdateStatsDecorator decorator)
    {
        stats.AddDecoratorAtEnd(decorator);
        Refresh(decorator);
    }

    public void Remove(UpdateStatsDecorator decorator)
    {
        stats.RemoveDecorator(decorator);
        Refresh(decorator);
    }

    private void Refresh(UpdateStatsDecorator decorator)
    {
        // Must come before the event, or listeners would read the old values.
        _cached = stats.AllStats;
        Changed?.Invoke([.. decorator.AllStats.Select(static stat => stat.Name)]);
    }
}
