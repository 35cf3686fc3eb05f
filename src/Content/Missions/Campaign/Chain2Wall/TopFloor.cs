using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;

using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>A lookout post sixty metres up: rifles hold the corners while the others come from the stairs.</summary>
internal sealed class TopFloor : MissionDefinition
{
    public override SpawnPointId Place => Places.Roof(80).Arena();

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.Telescope, new(11f, 0f, 10f), heading: 70f);
        layout.Prop(props.Telescope, new(-11f, 0f, 11f), heading: 320f);
        layout.Prop(props.Barrel, new(9.5f, 0f, 11.5f));
        layout.Prop(props.Pipes, new(-7f, 0f, -6f), heading: 90f);
        layout.Crate(new(3f, 0f, 5f), heading: 10f);
        layout.Crate(new(4.3f, 0f, 5.4f), heading: 40f);
        layout.Crate(new(7f, 0f, -6f), heading: 75f);
        Vector3 stairs = new(0f, 0f, -16f);
        return new FightMissionConfig
        {
            Waves =
            [
                FirstWave(
                    layout.Squad(SpawnVariantType.Single, new(8f, 0f, 8f), heading: 225f, (1, GunnerDefinition.Rifle)),
                    layout.Squad(Circle, new(-1f, 0f, 0f), heading: 0f, (3, ThugDefinition.Green))),
                WaveAfter(0.8f, layout.ComingFrom(stairs, layout.Squad(Line, new(0f, 0f, -7f), 0f, (3, ThugDefinition.Red)))),
                WaveAfter(
                    0.85f,
                    layout.ComingFrom(stairs, layout.Squad(SpawnVariantType.Single, new(2f, 0f, -4f), 0f, (1, JockDefinition.City))),
                    layout.ComingFrom(new(-11f, 0f, 15f), layout.Squad(Circle, new(-6f, 0f, 7f), 135f, (2, GunnerDefinition.Rifle)))),
            ],
        };
    }
}
