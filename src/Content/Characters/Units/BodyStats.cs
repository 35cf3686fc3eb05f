using Skyline.Metagame.Core.Info;
using Skyline.Units.Stats;

namespace Skyline.Content.Characters.Units;

/// <summary>Stats that follow from a character's build.</summary>
public static class BodyStats
{
    /// <summary>How far a knockdown throws the body.</summary>
    public static List<Stat> Knockback(float forward, float up) =>
    [
        new(StaticStatsUtility.HIT_Z_RANGE, 1.5f),
        new(StaticStatsUtility.ATTACK_Z_RANGE, 1.5f),
        new(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE, forward),
        new(StaticStatsUtility.KNOCK_DOWN_UP_FORCE, up),
    ];
}
