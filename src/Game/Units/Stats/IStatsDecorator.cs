using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>A link in the chain of stat modifiers.</summary>
public interface IStatsDecorator
{
    /// <summary>The stats that it affects.</summary>
    IReadOnlyList<Stat> AllStats { get; }

    IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat>? incomingStats);
}
