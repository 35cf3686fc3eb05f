using System.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Waves;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Shared;

/// <summary>A fight that fits every arena: the first squad stands in the middle, and the others come from west and east by turns.</summary>
internal static class StandardFight
{
    /// <summary>The yards' arenas open onto the street.</summary>
    private const float TrafficDistance = 20f;

    public static FightMissionConfig Fight(this MissionLayout layout, (int, UnitId)[] first, params (int, UnitId)[][] reinforcements) =>
        layout.Fight([layout.Squad(SpawnVariantType.Circle, new Vector3(0f, 0f, 2f), heading: 180f, first)], reinforcements);

    public static FightMissionConfig Fight(this MissionLayout layout, ActionPoint[] first, params (int, UnitId)[][] reinforcements) => new()
    {
        CarMovementBlockAreaRadius = TrafficDistance,
        Waves = [FirstWave(first), .. reinforcements.Select((squad, index) => Reinforce(layout, squad, side: index % 2 * 2 - 1))],
    };

    /// <summary>A boss, alone.</summary>
    public static FightMissionConfig Duel(this MissionLayout layout, UnitId boss) =>
        layout.Fight([layout.Squad(SpawnVariantType.Single, Vector3.Zero, heading: 180f, (1, boss))]) with { IsBoss = true };

    private static WaveConfig Reinforce(MissionLayout layout, (int, UnitId)[] members, int side) => WaveAfter(0.8f, layout.ComingFrom(
        new Vector3(side * 10f, 0f, 1f), layout.Squad(SpawnVariantType.Circle, new Vector3(side * 5f, 0f, 1f), side * -90f, members)));
}
