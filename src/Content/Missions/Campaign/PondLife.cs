using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The hero drops in on Morgen's men, who are fishing the carp pond with bazookas.</summary>
internal sealed class PondLife : MissionDefinition
{
    public override SpawnPointId Place => Places.CarpGarden;

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The pond lies to the north-east of the garden's entrance.
        layout.StartPlayerAt(new(-2f, 0f, 9f), heading: 10f);
        layout.Prop(layout.Props.FogStill, new(-1f, 0f, 28f));
        layout.Prop(layout.Props.Barrel, new(1.4f, 0f, 28f));
        layout.Crate(new(-9f, 0f, 17f), heading: 25f);
        layout.Crate(new(3.5f, 0f, 7f), heading: 60f);
        return new CinematicFightMissionConfig
        {
            ShowHideScreen = true,
            CinematicAnimation = EntranceClips.Entrance,
            ForceAddInBattleAttribute = true,
            Waves =
            [
                FirstWave(
                    layout.Squad(Line, new(-2f, 0f, 16f), heading: 180f, (3, ThugDefinition.Chinatown)),
                    layout.Squad(SpawnVariantType.Single, new(7f, 0f, 26f), heading: 200f, (1, BazookaDefinition.Id))),
                WaveAfter(
                    0.8f,
                    layout.ComingFrom(new(-16f, 0f, 22f), layout.Squad(Line, new(-8f, 0f, 22f), 135f, (2, BazookaDefinition.Id))),
                    layout.ComingFrom(new(13f, 0f, 28f), layout.Squad(
                        Circle, new(2f, 0f, 26f), 200f, (1, JockDefinition.Chinatown), (2, ThugDefinition.Chinatown)))),
            ],
        };
    }
}
