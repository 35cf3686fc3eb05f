using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Environments;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Flow.Types.MissionScreensUtility;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The base of fights between an opening and a closing cutscene.</summary>
public abstract class TimelineFightMissionInfo(MissionBaseData data, TimelineFightMissionConfig mission, SceneObject environment)
    : StagedFightMissionInfo(data, mission, environment)
{
    private const float HideFadeScreenDuration = 0.1f;

    protected bool HasFirstCinematic => mission.CutscenePhase is not null;

    protected bool HasSecondCinematic => mission.CutsceneAfterFightPhase is not null;

    protected IPhaseConfig[] HideFadeScreen => If(mission.ShowHideScreen, GetHideFadeScreenConfig(0f));

    protected IPhaseConfig[] ResetLights => If(mission.ResetTrafficLights, new ResetTrafficLightsPhaseConfig());

    /// <summary>The fade, the hero and the hidden HUD.</summary>
    protected IPhaseConfig[] SetUpCutscene(bool fadesOnPrepare) =>
    [
        .. If(mission.ShowHideScreen, GetShowFadeScreenConfig(ShowFadeScreenDuration, fadesOnPrepare)),
        new SelectSquadMemberPhaseConfig(mission.CutsceneHero),
        .. If(
            HasFirstCinematic, mission.Attributes.SetAttributesOnBeginPhaseConfig, StopTraffic, Screens(MakeInvisibleMissionScreensConfig)),
    ];

    /// <param name="hide">What else is hidden with the mission's environment.</param>
    /// <param name="show">What shows it again.</param>
    protected IPhaseConfig[] GetBeginCutscenePhases(IPhaseConfig[] hide, IPhaseConfig[] show) =>
    [
        .. mission.CutscenePhase is not { } cutscene ? [] : (IPhaseConfig[])
        [
            .. If(mission.HideMissionEnvironmentDuringCutscene, [new SetMissionEnvironmentActivePhaseConfig(false), .. hide]),
            .. WithoutRootMotion(cutscene),
            .. If(mission.HideMissionEnvironmentDuringCutscene, [.. show, new SetMissionEnvironmentActivePhaseConfig(true)]),
            .. If(
                mission.ShowHideScreenAfterCutscene,
                GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: false),
                GetHideFadeScreenConfig(HideFadeScreenDuration)),
        ],
        Screens(MakeVisibleMissionScreensConfig),
        mission.Attributes.GetAttributesToRemoveOnCompleteCutscene(),
    ];

    protected IPhaseConfig[] GetCompleteCutscenePhases() => mission.CutsceneAfterFightPhase is not { } cutscene ? [] :
    [
        new WaitForHeroPhaseConfig(),
        .. If(mission.HideMissionEnvironmentDuringCompleteCutscene, new SetMissionEnvironmentActivePhaseConfig(false)),
        Screens(MakeInvisibleMissionScreensConfig),
        .. mission.ShowFadeScreenBeforeCompleteCutscene
            ? WithoutRootMotion(
                GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: false),
                new ParallelPhasesPhaseConfig(cutscene, GetHideFadeScreenConfig(HideFadeScreenDuration)))
            : WithoutRootMotion(cutscene),
        .. If(mission.HideMissionEnvironmentDuringCompleteCutscene, new SetMissionEnvironmentActivePhaseConfig(true)),
        Screens(HideAndMakeVisibleMissionScreensConfig),
        mission.Attributes.GetAttributesToRemoveOnCompleteCutscene(),
    ];
}
