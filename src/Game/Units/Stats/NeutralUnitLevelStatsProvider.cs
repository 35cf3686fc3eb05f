/*
 * Reports level 1 and builds a new pair of stats on each call, base health and damage multiplier,
 * both 1.
 */
using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>Fixed stats for non-combatants.</summary>
public sealed class NeutralUnitLevelStatsProvider : IUnitLevelStatsProvider
{
    public int GetLevel() => 1;

    public IReadOnlyList<Stat> GetStats() => [new(StatsUtility.BASE_HEALTH, 1f), new(StatsUtility.BASE_DAMAGE_MULTIPLIER, 1f)];
}
