using Skyline.Missions.Phases.Screens;
using static Skyline.Missions.Phases.Screens.ScreenShowType;
using static Skyline.Missions.Phases.Screens.UIScreenType;

namespace Skyline.Missions.Flow.Types;

/// <summary>Screen presets for fades, and for hiding the battle interface around cinematic steps.</summary>
public static class MissionScreensUtility
{
    public static List<SetScreenConfig> ShowFadeScreenConfig => [new(Show, FadeScreen)];

    public static List<SetScreenConfig> HideFadeScreenConfig => [new(Hide, FadeScreen)];

    public static List<SetScreenConfig> MakeInvisibleMissionScreensConfig => MissionScreens(MakeInvisible, input: HideAndMakeInvisible);

    public static List<SetScreenConfig> HideAndMakeVisibleMissionScreensConfig => MissionScreens(HideAndMakeVisible, HideAndMakeVisible);

    public static List<SetScreenConfig> MakeVisibleMissionScreensConfig => MissionScreens(MakeVisible, input: ShowAndMakeVisible);

    public static SetActiveScreenPhaseConfig GetShowFadeScreenConfig(float duration, bool startOnPrepare) =>
        new([new(Show, FadeScreen, StartOnPrepare: startOnPrepare)], duration);

    public static SetActiveScreenPhaseConfig GetHideFadeScreenConfig(float duration) => new(HideFadeScreenConfig, duration);

    private static List<SetScreenConfig> MissionScreens(ScreenShowType others, ScreenShowType input) =>
    [
        new(others, BattleScreen), new(others, IndicatorsPopup), new(others, LootBoxPopup), new(input, InputPopup),
        new(others, TutorialPopup), new(others, HealthBarSetPopup),
    ];
}
