using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Flow.Types.MissionScreensUtility;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A cutscene, the swing lesson, and the way to a point.</summary>
public sealed class TimelineWebIntroTutorialMissionInfo(MissionBaseData data, TimelineWebIntroTutorialMissionConfig mission)
    : MissionInfo(data, mission)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        .. If(mission.ShowHideScreen, Screens(ShowFadeScreenConfig)),
        new SelectSquadMemberPhaseConfig(mission.CutsceneHero),
        mission.Attributes.SetAttributesOnBeginPhaseConfig,
        Screens(MakeInvisibleMissionScreensConfig),
        new ParallelPhasesPhaseConfig(
            [new SequenceOfPhasesPhaseConfig(GetCutscenePhases()), .. If(mission.ShowHideScreen, Screens(HideFadeScreenConfig))]),
        .. ReachPointPhase(mission.ReachPointConfig),
    ];

    private IPhaseConfig[] GetCutscenePhases() =>
    [
        .. WithoutRootMotion(mission.CutscenePhase),
        new WebIntroTutorialPhaseConfig(mission.WebIntro),
        Screens(MakeVisibleMissionScreensConfig),
        mission.Attributes.GetAttributesToRemoveOnCompleteCutscene(),
    ];
}
