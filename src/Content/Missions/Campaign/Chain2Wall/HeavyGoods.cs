using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>Guards with shields hold the building site; Gromdar has dealt with the first two.</summary>
internal sealed class HeavyGoods : MissionDefinition
{
    private static readonly PropDefinition Sandwich = new(static props => props.WithoutCollider(nameof(Sandwich), ErrandMeshes.Sandwich()));
    private static readonly PropDefinition BrokenGate = new(static props =>
        props.Solid(nameof(BrokenGate), RoadblockMeshes.Gate(isBroken: true), new Vector3(7f, 3.4f, 0.4f)));

    public override SpawnPointId Place => Places.NorthgateYard.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Van, new(18f, 0f, 3f));
        layout.Prop(layout.Props.Pipes, new(-10f, 0f, 7f));
        layout.Crate(new(0f, 0f, 5.5f), heading: 15f);
        layout.Crate(new(1.4f, 0f, 6f), heading: 50f);
        var gromdar = Busy(Role.Gromdar.Appearance, GromdarsLunch.Seat, CommonAnimations.Lunch);
        layout.Prop(layout.Props[Sandwich], Vector3.Zero)
            .SetParent(gromdar.Require<Animator>().GetBone(HumanBone.RightFingers), keepWorld: false);
        layout.AfterCutscene(
        [
            gromdar, layout.Prop(layout.Props[BrokenGate], GromdarsLunch.Gate.Position, GromdarsLunch.Gate.Heading),
            .. GromdarsLunch.Seated.Select(seat => Busy(Role.Guard.Appearance, seat, Triggers.KnockDownEnd[0])),
        ]);
        return new TimelineCinematicReachPointAndFightMissionConfig
        {
            ReachPointConfig = Arrival(layout.Waypoint(Vector3.Zero), within: 22f, hasRing: false),
            CutsceneHero = Role.Lead,
            CutscenePhase = new GromdarsLunch().Phase,
            ShowHideScreen = true,
            HideMissionEnvironmentDuringCutscene = true,
            ShowFadeScreenBeforeCompleteCutscene = true,
            CutsceneAfterFightPhase = new GromdarsChairs().Phase,
            CarMovementBlockAreaRadius = 20f,
            Waves =
            [
                FirstWave(layout.Squad(Line, new(-3.5f, 0f, 3.5f), heading: 130f, (1, SwatDefinition.Id), (2, ThugDefinition.Blue))),
                WaveAfter(0.8f, layout.ComingFrom(new(-20f, 0f, -1f), layout.Squad(
                    Line, new(-9f, 0f, 0f), 90f, (2, SwatDefinition.Id), (1, GunnerDefinition.Pistol)))),
            ],
        };

        SceneObject Busy(string who, (Vector3 Position, float Heading) place, AnimatorTriggerInfo pose)
        {
            var person = layout.Person(new(who), place.Position, place.Heading);
            person.Add(new Bystander(pose, pose));
            return person;
        }
    }
}
