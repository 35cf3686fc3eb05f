/*
 * Holds the static and dynamic stats that UnitStatsStorage copies into a unit. Assigning a list
 * replaces these defaults as a whole; a static stat left out still reads 0, because the storage
 * fills a complete zeroed set.
 */
using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>The stats that a preset is written with.</summary>
public sealed class UnitStats
{
    public List<Stat> StaticStats { get; init; } =
    [
        new(StaticStatsUtility.HIT_Z_RANGE),
        new(StaticStatsUtility.ATTACK_Z_RANGE),
        new(StaticStatsUtility.DEFENCE_DAMAGE_SCALE),
        new(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE),
        new(StaticStatsUtility.KNOCK_DOWN_UP_FORCE),
        new(StaticStatsUtility.DEFENCE_DURATION),
        new(StaticStatsUtility.DEATH_DELAY),
    ];

    public List<Stat> DynamicStats { get; init; } = [new(StatsUtility.GROUND_HIT_DURATION)];
}
