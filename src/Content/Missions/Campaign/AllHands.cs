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
    /// <summary>The hero's entrance, and two seconds for the photographer. The back row holds it longer.</summary>
    private const float PoseTime = 5f;

    public override SpawnPointId Place => Places.FerrySquare.Arena();

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The middle of the picture is kept for Dravmor, and seen past the hero on both sides.
        layout.StartPlayerAt(new(0f, 0f, -9.5f), heading: 0f);
        layout.Prop(layout.Props.Camera, new(4.2f, 0f, -6.6f), heading: 323f);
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
                        Line, new(-3.4f, 0f, -1f), heading: 180f, (1, PunkDefinition.Id), (1, ThugDefinition.Red)), PoseTime),
                    Posing(CommonAnimations.Squat, layout.Squad(
                        Line, new(3.4f, 0f, -1f), heading: 180f, (1, GunnerDefinition.Pistol), (1, ThrowerDefinition.Id)), PoseTime),
                    Posing(CommonAnimations.FoldArms, layout.Squad(
                        Line, new(-3f, 0f, 1.2f), heading: 180f, (1, SwatDefinition.Id), (1, CrusherDefinition.Id)), PoseTime + 2f),
                    Posing(CommonAnimations.FoldArms, layout.Squad(
                        Line, new(3f, 0f, 1.2f), heading: 180f, (1, JockDefinition.City)), PoseTime + 2f)),
                WaveAfter(0.6f, layout.ComingFrom(new(12f, 0f, 5f), layout.Squad(
                    Line, new(6f, 0f, 3f), 270f, (1, BolterDefinition.Id), (1, GrapplerDefinition.Id), (1, BazookaDefinition.Id)))),
            ],
        };
    }
}
