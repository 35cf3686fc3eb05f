using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>The hero drops in on Morgen's men, who are fishing the carp pond with bazookas.</summary>
internal sealed class PondLife : MissionDefinition
{
    private static readonly PropDefinition Headgear = new(static props => Bloomers.CreateTemplate(props.Paint));
    private static readonly PropDefinition Pond = new(static props => CarpFishing.CreateTemplate(props.Paint));

    public override SpawnPointId Place => Places.CarpGarden.Listener();

    public override bool IsBriefedOnStart => false;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The first look goes from here over the mission's place, and so to the pond.
        layout.StartPlayerAt(new(-0.6f, 0f, -6f), heading: 30f);
        layout.Prop(layout.Props[Headgear], Vector3.Zero);
        var carp = layout.Prop(layout.Props[Pond], new(7.2f, 0.1f, 5.25f)).Require<CarpFishing>();
        var still = layout.Prop(layout.Props.FogStill, new(-1f, 0f, 16f));
        layout.OnWin(
            () =>
            {
                carp.Leap();
                MissionProps.PutOut(still);
            },
            new WinShot(Camera: new(0.4f, 3.5f, -1.8f), Sight: new(7f, 1.2f, 3.8f), Hero: (new(5.6f, 0f, -0.6f), 15f))
            {
                Move = TownsfolkClips.Rejoice,
            });
        layout.Call("waving", _ => carp.AreFree);
        layout.Prop(layout.Props.Barrel, new(1.4f, 0f, 16f));
        layout.Crate(new(-9f, 0f, 5f), heading: 25f);
        layout.Crate(new(6f, 0f, -6.5f), heading: 60f);
        return new CinematicFightMissionConfig
        {
            ShowHideScreen = true,
            CinematicAnimation = EntranceClips.Entrance,
            ForceAddInBattleAttribute = true,
            Waves =
            [
                FirstWave(
                    layout.Squad(Line, new(-2f, 0f, 6f), heading: 180f, (3, ThugDefinition.Chinatown)),
                    layout.Squad(SpawnVariantType.Single, new(7f, 0f, 14f), heading: 200f, (1, BazookaDefinition.Id))),
                WaveAfter(
                    0.8f,

                    // Beyond the pond, so that the fight goes on before its fountains.
                    layout.ComingFrom(new(17f, 0f, 13f), layout.Squad(Line, new(9.5f, 0f, 12.5f), 215f, (2, BazookaDefinition.Id))),
                    layout.ComingFrom(new(4f, 0f, 20f), layout.Squad(
                        Circle, new(1f, 0f, 11f), 190f, (1, JockDefinition.Chinatown), (2, ThugDefinition.Chinatown)))),
            ],
        };
    }
}
