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
    public override SpawnPointId Place => Places.CarpGarden.Arena();

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerAt(new(0f, 0f, -6f), heading: 0f);
        layout.Prop(layout.Props.FogStill, new(0f, 0f, 12f));
        layout.Prop(layout.Props.Barrel, new(2.4f, 0f, 12f));
        layout.Crate(new(-7f, 0f, 1f), heading: 25f);
        layout.Crate(new(7f, 0f, -2f), heading: 60f);
        return new CinematicFightMissionConfig
        {
            ShowHideScreen = true,
            CinematicAnimation = EntranceClips.Entrance,
            ForceAddInBattleAttribute = true,
            Waves =
            [
                FirstWave(
                    layout.Squad(Line, new(0f, 0f, 1f), heading: 180f, (3, ThugDefinition.Chinatown)),
                    layout.Squad(SpawnVariantType.Single, new(6f, 0f, 9f), heading: 200f, (1, BazookaDefinition.Id))),
                WaveAfter(
                    0.8f,
                    layout.ComingFrom(new(-13f, 0f, 11f), layout.Squad(Line, new(-8f, 0f, 8f), 135f, (2, BazookaDefinition.Id))),
                    layout.ComingFrom(new(13f, 0f, 4f), layout.Squad(
                        Circle, new(6f, 0f, 3f), 270f, (1, JockDefinition.Chinatown), (2, ThugDefinition.Chinatown)))),
            ],
        };
    }
}
