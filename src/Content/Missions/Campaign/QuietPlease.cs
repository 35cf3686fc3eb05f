using Skyline.Content.City;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Loudspeakers advertise the toll in the temple's yard; throwers flank the crowd from both sides.</summary>
internal sealed class QuietPlease : MissionDefinition
{
    public override SpawnPointId Place => Places.HeronTemple.Arena();

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.Loudspeaker, new(-6f, 0f, 10f), heading: 160f);
        layout.Prop(props.Loudspeaker, new(6f, 0f, 10f), heading: 200f);
        layout.Prop(props.Loudspeaker, new(-11f, 0f, -2f), heading: 90f);
        layout.Prop(props.Van, new(10.5f, 0f, -8f), heading: 15f);
        layout.Crate(new(-6f, 0f, -7f), heading: 30f);
        layout.Crate(new(9f, 0f, 2f), heading: 5f);
        return new FightMissionConfig
        {
            Waves =
            [
                FirstWave(layout.Squad(Crowd, new(0f, 0f, 6f), heading: 180f, (1, ThrowerDefinition.Id), (3, ThugDefinition.Chinatown))),
                WaveAfter(
                    0.75f,
                    layout.ComingFrom(new(-11f, 0f, 18f), layout.Squad(
                        SpawnVariantType.Single, new(-8f, 0f, 5f), 120f, (1, ThrowerDefinition.Id))),
                    layout.ComingFrom(new(11f, 0f, 18f), layout.Squad(
                        Line, new(7f, 0f, 5f), 240f, (2, ThugDefinition.Chinatown)))),
                WaveAfter(0.9f, layout.ComingFrom(new(12.5f, 0f, -11f), layout.Squad(
                    Line, new(2f, 0f, -8f), 0f, (1, JockDefinition.Chinatown), (2, ThugDefinition.Chinatown)))),
            ],
        };
    }
}
