using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Tutorials;

namespace Skyline.Missions.Phases.Screens;

/// <summary>Applies screen settings to the HUD's windows.</summary>
public static class ScreenHelper
{
    public static void SetActiveScreensOnPrepare(IWindowProvider windowProvider, IEnumerable<SetScreenConfig> screens) =>
        Apply(windowProvider, screens.Where(static screen => screen.StartOnPrepare));

    public static void SetActiveScreens(IWindowProvider windowProvider, IEnumerable<SetScreenConfig> screens) =>
        Apply(windowProvider, screens.Where(static screen => !screen.StartOnPrepare));

    public static void SetActiveScreen(IWindowProvider windowProvider, SetScreenConfig cfg)
    {
        if (GetWindow(windowProvider, cfg) is not { } window)
        {
            return;
        }

        switch (cfg.ScreenShowType)
        {
            case ScreenShowType.Show or ScreenShowType.ShowAndMakeVisible or ScreenShowType.ShowAndMakeInvisible:
                window.TryShow.Execute(null);
                break;
            case ScreenShowType.Hide or ScreenShowType.HideAndMakeVisible or ScreenShowType.HideAndMakeInvisible:
                window.Hide.Execute(null);
                break;
        }

        switch (cfg.ScreenShowType)
        {
            case ScreenShowType.MakeVisible or ScreenShowType.ShowAndMakeVisible or ScreenShowType.HideAndMakeVisible:
                window.MakeVisible.Execute();
                break;
            case ScreenShowType.MakeInvisible or ScreenShowType.ShowAndMakeInvisible or ScreenShowType.HideAndMakeInvisible:
                window.MakeInvisible.Execute();
                break;
        }
    }

    /// <summary>Null for a window that the game does not have.</summary>
    public static IWindowViewModelBase? GetWindow(IWindowProvider windowProvider, SetScreenConfig cfg) => cfg.ScreenType switch
    {
        UIScreenType.BattleScreen => windowProvider.GetScreen<BattleScreenViewModel>(),
        UIScreenType.InputPopup => windowProvider.GetPopup<InputPopupViewModel>(cfg.IsPopupSingle),
        UIScreenType.IndicatorsPopup => windowProvider.GetPopup<IndicatorsPopupViewModel>(cfg.IsPopupSingle),
        UIScreenType.FadeScreen => windowProvider.GetPopup<CinematicFadePopupModel>(cfg.IsPopupSingle),
        UIScreenType.LootBoxPopup => windowProvider.GetPopup<LootBoxPopupViewModel>(cfg.IsPopupSingle),
        UIScreenType.TutorialPopup => windowProvider.GetPopup<TutorialPopupViewModel>(cfg.IsPopupSingle),
        UIScreenType.HealthBarSetPopup => windowProvider.GetPopup<HealthBarSetPopupViewModel>(cfg.IsPopupSingle),
        _ => null,
    };

    private static void Apply(IWindowProvider windowProvider, IEnumerable<SetScreenConfig> screens)
    {
        foreach (var screen in screens)
        {
            SetActiveScreen(windowProvider, screen);
        }
    }
}
