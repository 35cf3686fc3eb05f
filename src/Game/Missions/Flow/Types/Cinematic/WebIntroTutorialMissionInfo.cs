using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Screens;
using Skyline.Missions.Phases.Traffic;
using static Skyline.Missions.Flow.Types.Cinematic.CinematicSteps;
using static Skyline.Missions.Phases.Screens.ScreenShowType;
using static Skyline.Missions.Phases.Screens.UIScreenType;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>Hides the HUD for a scripted swing.</summary>
public sealed class WebIntroTutorialMissionInfo(MissionBaseData data, WebIntroTutorialMissionConfig mission) : MissionInfo(data, mission)
{
    private static List<SetScreenConfig> StartMissionScreensConfig =>
    [
        new(MakeInvisible, BattleScreen), new(MakeInvisible, IndicatorsPopup), new(MakeInvisible, InputPopup),
        new(MakeInvisible, HealthBarSetPopup),
    ];

    private static List<SetScreenConfig> CompleteMissionScreensConfig =>
        [new(MakeVisible, BattleScreen), new(MakeVisible, IndicatorsPopup), new(MakeVisible, HealthBarSetPopup)];

    protected override IEnumerable<IPhaseConfig> OnGetPhases() =>
    [
        Screens(StartMissionScreensConfig),
        .. Opening(showHideScreen: false, mission.CinematicAnimation, mission.WebIntro),
        Screens(CompleteMissionScreensConfig),
        .. If(mission.ResetTrafficLights, new ResetTrafficLightsPhaseConfig()),
    ];
}
