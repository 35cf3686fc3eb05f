using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Screens;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Phases.Screens.ScreenShowType;
using static Skyline.Missions.Phases.Screens.UIScreenType;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A scripted swing without the HUD, then the briefing and the way to a point.</summary>
public sealed class CinematicReachPointMissionInfo(MissionBaseData data, CinematicReachPointMissionConfig mission)
    : MissionInfo(data, mission)
{
    private const float ShowFadeScreenDuration = 0.7f;

    private static List<SetScreenConfig> StartMissionScreensConfig => MissionScreens(MakeInvisible, input: HideAndMakeInvisible);

    private static List<SetScreenConfig> CompleteMissionScreensConfig => MissionScreens(MakeVisible, input: ShowAndMakeVisible);

    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        .. SelectHero(mission.CharacterInCutscene),
        .. If(mission.ShowHideScreen, MissionScreensUtility.GetShowFadeScreenConfig(ShowFadeScreenDuration, startOnPrepare: false)),
        Screens(StartMissionScreensConfig),
        .. Opening(mission.ShowHideScreen, mission.CinematicAnimation, mission.WebIntro),
        Screens(CompleteMissionScreensConfig),
        .. If(mission.ResetTrafficLights, new ResetTrafficLightsPhaseConfig()),
        .. If(!ShowMissionNarrativeOnStart, new ShowMissionNarrativePhaseConfig()),
        .. ReachPointPhase(mission.ReachPointConfig),
    ];

    private static List<SetScreenConfig> MissionScreens(ScreenShowType others, ScreenShowType input) =>
    [
        new(others, BattleScreen), new(others, IndicatorsPopup), new(others, LootBoxPopup), new(input, InputPopup),
        new(others, HealthBarSetPopup),
    ];
}
