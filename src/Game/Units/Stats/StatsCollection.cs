/*
 * Keeps stats by name in a list that is searched from the front, and can serve as the start of a
 * modifier chain. Writes go through UpdateStat, which changes the first stat of that name or adds
 * a copy.
 */
using Skyline.Metagame.Core.Info;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Units.Stats;

/// <summary>A plain list of stats.</summary>
public sealed class StatsCollection : IStats, IStatsDecorator
{
    private readonly List<Stat> _stats;

    /// <summary>
    /// The list is new, but the Stat objects in it are the caller's, so a later UpdateStat of the
    /// same name writes into them.
    /// </summary>
    public StatsCollection(params IEnumerable<Stat> stats) => _stats = [.. stats];

    public IReadOnlyList<Stat> AllStats => _stats;

    public void AddStat(Stat stat) => UpdateStat(stat);

    public void UpdateStat(Stat stat)
    {
        if (_stats.Find(known => known.Name == stat.Name) is { } known)
        {
            known.Value = stat.Value;
        }
        else
        {
            // Copied, so that writes never reach the source asset.
            _stats.Add(new Stat(stat.Name, stat.Value));
        }
    }

    public void RemoveStat(Stat stat)
    {
        var index = _stats.FindIndex(known => known.Name == stat.Name);
        if (index >= 0)
        {
            _stats.RemoveAt(index);
        }
    }

    public float GetStat(string name)
    {
        if (_stats.Find(known => known.Name == name) is { } stat)
        {
            return stat.Value;
        }

        DevLogs.LogError($"Attempt to get uninitialized stat {name}. Returned 0");
        return 0f;
    }

    /// <summary>
    /// Starts a chain: incoming stats are ignored, and the live list is returned, not a copy.
    /// </summary>
    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat>? incomingStats) => _stats;
}
