/*
 * Applies its operations to the stats that pass through a chain and returns new Stat objects, so
 * the incoming ones keep their values. A stat missing from the input isn't created, and null input
 * gives an empty list.
 */
using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>A stat modifier: changes some stats and passes the others through.</summary>
public sealed class UpdateStatsDecorator(params IStatOperationModel[] operations) : IStatsDecorator
{
    private readonly IStatOperationModel[] _operations = [.. operations];

    public IReadOnlyList<Stat> AllStats => Array.ConvertAll(_operations, static operation => new Stat(operation.StatName));

    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat>? incomingStats) => [.. (incomingStats ?? []).Select(Change)];

    private Stat Change(Stat stat)
    {
        // Only the first operation for a name acts: with Plus 5 and then Multiplie 2, 10 becomes
        // 15.
        var operation = Array.Find(_operations, o => o.StatName == stat.Name);
        return new Stat(stat.Name, operation?.DoOperation(stat.Value) ?? stat.Value);
    }
}
