using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Screens;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using Skyline.Presentation.Animation;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Phases.Screens.ScreenShowType;
using static Skyline.Missions.Phases.Screens.UIScreenType;
using static Skyline.Units.Attributes.UnitAttributesUtility;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A scripted moment of the hero without the HUD, before or beside the waves.</summary>
public sealed class CinematicFightMissionInfo(MissionBaseData data, CinematicFightMissionConfig mission)
    : StagedFightMissionInfo(data, mission)
{
    private static List<SetScreenConfig> CompleteMissionScreensConfig =>
    [
        new(ShowAndMakeVisible, BattleScreen), new(MakeVisible, IndicatorsPopup), new(MakeVisible, LootBoxPopup),
        new(ShowAndMakeVisible, InputPopup), new(MakeVisible, TutorialPopup), new(ShowAndMakeVisible, HealthBarSetPopup),
    ];

    private static SetPlayerAttributesPhaseConfig EndCinematic => new() { AttributesToRemove = [CinematicPlaying] };

    private IPhaseConfig[] HideFadeScreen => If(mission.ShowHideScreen, Screens(MissionScreensUtility.HideFadeScreenConfig));

    private IPhaseConfig[] ResetLightsAfterCinematic => If(mission.ResetTrafficLightsAfterCinematic, new ResetTrafficLightsPhaseConfig());

    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        .. SelectHero(mission.CharacterInCutscene),
        .. If(mission.CinematicAnimation is not null, new SetPlayerAttributesPhaseConfig { AttributesToAdd = [CinematicPlaying] }),
        .. If(mission.ShowHideScreen, MissionScreensUtility.GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: true)),
        StopTraffic,
        Screens(MissionScreensUtility.MakeInvisibleMissionScreensConfig),
        .. If(
            mission.ForceAddInBattleAttribute,
            new SetPlayerAttributesPhaseConfig { AttributesToAdd = [ForceInBattle], AttributesToRemove = [JustSpawned] }),
        .. mission.WebIntro is { } webIntro ? TutorialPhaseConfigs(webIntro) : CinematicPhaseConfigs(),
        .. If(mission.CinematicAnimation is not null, EndCinematic),
    ];

    private static IPhaseConfig[] GetCinematicPhases(AnimatorTriggerInfo animation) =>
    [
        new PlayerPlayCinematicAnimationPhaseConfig(animation, IsCinematicStateOnExit: true),
        EndCinematic,
        Screens(CompleteMissionScreensConfig),
    ];

    private IPhaseConfig[] TutorialPhaseConfigs(WebIntroConfig webIntro) =>
    [
        .. Opening(mission.ShowHideScreen, mission.CinematicAnimation, webIntro),
        Screens(CompleteMissionScreensConfig),
        .. ResetLightsAfterCinematic,
        .. GetFightPhases(),
        .. If(mission.ResetTrafficLights, new ResetTrafficLightsPhaseConfig()),
    ];

    private IPhaseConfig[] CinematicPhaseConfigs() => mission.CinematicAnimation is { } animation
        ?
        [
            new ParallelPhasesPhaseConfig(
            [
                new SequenceOfPhasesPhaseConfig(GetFightPhases()),
                new SequenceOfPhasesPhaseConfig(GetCinematicPhases(animation)),
                .. HideFadeScreen,
            ]),
            .. ResetLightsAfterCinematic,
        ]
        : [.. HideFadeScreen, Screens(CompleteMissionScreensConfig), .. GetFightPhases(), .. ResetLightsAfterCinematic];
}
