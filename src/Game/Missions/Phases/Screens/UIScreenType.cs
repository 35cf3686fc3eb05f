namespace Skyline.Missions.Phases.Screens;

/// <summary>The windows that missions control.</summary>
public enum UIScreenType
{
    BattleScreen = 0,
    InputPopup = 1,
    IndicatorsPopup = 2,
    FadeScreen = 3,
    LootBoxPopup = 4,
    TutorialPopup = 5,
    HealthBarSetPopup = 6,
}
