using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Dravmor has his staff photographed, one of every kind, and the hero gets into the picture. Three are late for it.</summary>
internal sealed class AllHands : MissionDefinition
{
    public override SpawnPointId Place => Places.FerrySquare.Arena();

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // Beside the camera, so that the group is seen past him, and far enough from it to be on his feet when it is upon him.
        layout.StartPlayerAt(new(-4.4f, 0f, -11f), heading: 12f);
        layout.Prop(layout.Props.Camera, new(2.2f, 0f, -8.4f), heading: 344f);
        layout.Prop(layout.Props.TollBooth, new(-5f, 0f, 12f), heading: 180f);
        layout.Prop(layout.Props.Van, new(10f, 0f, 15.6f), heading: 80f);
        layout.Crate(new(-8f, 0f, -3f), heading: 25f);
        layout.Crate(new(8f, 0f, -4f), heading: 70f);
        return new CinematicFightMissionConfig
        {
            ShowHideScreen = true,
            CinematicAnimation = EntranceClips.Entrance,
            ForceAddInBattleAttribute = true,
            Waves =
            [
                FirstWave(
                    Posing(CommonAnimations.Squat, layout.Squad(
                        Line, new(-0.2f, 0f, -1f), heading: 180f,
                        (1, PunkDefinition.Id), (1, ThugDefinition.Red), (1, GunnerDefinition.Pistol))),
                    Posing(CommonAnimations.FoldArms, layout.Squad(
                        Line, new(-0.2f, 0f, 1.2f), heading: 180f,
                        (1, SwatDefinition.Id), (1, CrusherDefinition.Id), (1, JockDefinition.City), (1, ThrowerDefinition.Id)))),
                WaveAfter(0.6f, layout.ComingFrom(new(12f, 0f, 5f), layout.Squad(
                    Line, new(6f, 0f, 3f), 270f, (1, BolterDefinition.Id), (1, GrapplerDefinition.Id), (1, BazookaDefinition.Id)))),
            ],
        };
    }
}
