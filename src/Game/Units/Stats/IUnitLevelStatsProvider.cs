using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>What a unit's level gives it.</summary>
public interface IUnitLevelStatsProvider
{
    int GetLevel();

    IReadOnlyList<Stat> GetStats();
}
