using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>Passes numbers on, changed or not.</summary>
public interface IStatsDecorator
{
    /// <summary>The numbers that it concerns.</summary>
    IReadOnlyList<Stat> AllStats { get; }

    IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat>? incomingStats);
}
