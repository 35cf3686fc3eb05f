using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>Dravmor has his staff photographed, one of every kind, and the hero gets into the picture. Three are late for it.</summary>
internal sealed class AllHands : MissionDefinition
{
    public override SpawnPointId Place => Places.FerrySquare.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // In the picture he turns his back on them and on the player.
        layout.StartPlayerBefore(8f, heading: 180f);
        layout.Prop(layout.Props.Camera, new(0f, 0f, -8.8f));
        layout.Prop(layout.Props.TollBooth, new(-5f, 0f, 12f), heading: 180f);
        layout.Prop(layout.Props.Van, new(10f, 0f, 15.6f), heading: 80f);
        layout.Crate(new(-8f, 0f, -3f), heading: 25f);
        layout.Crate(new(8f, 0f, -4f), heading: 70f);
        return new TimelineCinematicFightMissionConfig
        {
            CutsceneHero = Role.Lead,
            ShowHideScreen = true,
            CutscenePhase = new SayCheese().Phase,
            ShowFadeScreenBeforeCompleteCutscene = true,
            CutsceneAfterFightPhase = new StaffPhoto().Phase,

            // He stands in the middle of them.
            BotsBrainConfig = EnemyBrains.Brain(melee: 1, range: 1, cooldown: 5f),
            Waves =
            [
                FirstWave(
                    Posing(CommonAnimations.Squat, layout.Squad(
                        Line, new(-3.4f, 0f, -1f), heading: 180f, (1, PunkDefinition.Id), (1, ThugDefinition.Red))),
                    Posing(CommonAnimations.Squat, layout.Squad(
                        Line, new(3.4f, 0f, -1f), heading: 180f, (1, GunnerDefinition.Pistol), (1, ThrowerDefinition.Id))),
                    Posing(CommonAnimations.FoldArms, layout.Squad(
                        Line, new(-3f, 0f, 1.2f), heading: 180f, (1, SwatDefinition.Id), (1, CrusherDefinition.Id))),
                    Posing(CommonAnimations.FoldArms, layout.Squad(
                        Line, new(3f, 0f, 1.2f), heading: 180f, (1, JockDefinition.City)))),
                Latecomer(0.6f, BolterDefinition.Id),
                Latecomer(0.75f, GrapplerDefinition.Id),
                Latecomer(0.9f, BazookaDefinition.Id),
            ],
        };

        WaveConfig Latecomer(float share, UnitId kind) =>
            WaveAfter(share, layout.ComingFrom(new(12f, 0f, 5f), layout.Squad(Line, new(6f, 0f, 3f), 270f, (1, kind))));
    }
}
