using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>Names of the stats that are fixed for a kind of unit.</summary>
public static class StaticStatsUtility
{
    public const string HIT_Z_RANGE = "hitZRange";
    public const string ATTACK_Z_RANGE = "attackZRange";
    public const string DEFENCE_DAMAGE_SCALE = "defDamageDecrease";
    public const string KNOCK_DOWN_UP_FORCE = "knockdownUpForce";
    public const string KNOCK_DOWN_FORWARD_FORCE = "knockdownForwardForce";
    public const string DEFENCE_DURATION = "hitDefenceDuration";
    public const string DEATH_DELAY = "deathDelay";

    private static readonly string[] Names =
    [
        HIT_Z_RANGE, ATTACK_Z_RANGE, DEFENCE_DAMAGE_SCALE, KNOCK_DOWN_UP_FORCE, KNOCK_DOWN_FORWARD_FORCE, DEFENCE_DURATION, DEATH_DELAY,
    ];

    /// <summary>One stat for each name, all 0.</summary>
    public static StatsCollection GetUnitStats() => new(Names.Select(static name => new Stat(name)));
}
