using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>Grapplers hold a high roof; Valdric drops in when the hero gets there.</summary>
internal sealed class ThinAir : MissionDefinition
{
    private static readonly PropDefinition Hook = new(static props => props.WithoutCollider(nameof(Hook), MissionMeshes.Hook()));
    private static readonly PropDefinition HookRack = new(static props =>
        props.Solid(nameof(HookRack), MissionMeshes.HookRack(), new Vector3(6.6f, 4f, 0.3f)));

    public override SpawnPointId Place => Places.Roof(105).Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The catch of the day, which Valdric sees to during the fight.
        var rack = layout.Prop(layout.Props[HookRack], RooftopRescue.HookRack);
        var valdric = layout.Person(new(Role.Valdric.Appearance), new(0.8f, 0f, 8.6f), heading: 10f);
        layout.AfterCutscene(valdric);
        var rescue = rack.Add(new MountainRescue(
            valdric.Require<UnitAnimator>(),
            [.. RooftopRescue.Caught.Select(spot =>
                layout.Person(TownsfolkDefinition.Courier, spot, heading: 180f).Require<UnitAnimator>())]));
        layout.OnWin(
            rescue.Finish, new WinShot(Camera: new(5f, 1.8f, 2.6f), Sight: new(3.2f, 1.7f, 10f), Hero: (new(6.4f, 0f, 7.6f), 250f)));
        layout.Prop(layout.Props.Telescope, new(11f, 0f, 10f), heading: 70f);
        layout.Prop(layout.Props.Pipes, new(-14.5f, 0f, -4f), heading: 90f);
        layout.Crate(new(10f, 0f, -4f), heading: 10f);
        return new TimelineCinematicReachPointAndFightMissionConfig
        {
            ReachPointConfig = Arrival(layout.Waypoint(Vector3.Zero), within: 22f, hasRing: false),
            CutsceneHero = Role.Lead,
            CutscenePhase = new RooftopRescue().Phase,
            ShowHideScreen = true,
            ShowHideScreenAfterCutscene = true,
            HideMissionEnvironmentDuringCutscene = true,
            Waves =
            [
                // One grappler after the other: whom the first lets go shouldn't fall to the second.
                FirstWave(Holding(layout.Props[Hook], GrapplerDefinition.Id, layout.Squad(
                    Line, new(-2f, 0f, 4f), heading: 90f, (1, GrapplerDefinition.Id), (3, ThugDefinition.Green)))),
                WaveAfter(0.9f, Holding(layout.Props[Hook], GrapplerDefinition.Id, layout.ComingFrom(new(-11f, 0f, -10f), layout.Squad(
                    Circle, new(-5f, 0f, -5f), 45f, (1, GrapplerDefinition.Id), (1, PunkDefinition.Id), (2, GunnerDefinition.Rifle))))),
            ],
        };
    }
}
