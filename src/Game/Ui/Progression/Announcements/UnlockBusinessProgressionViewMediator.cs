using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Starts the progression tutorial and leads to the first district's track.</summary>
public sealed class UnlockBusinessProgressionViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IWindowProvider windowProvider,
    IGameStateStorage gameStateStorage,
    ITutorialService tutorialService,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockBusinessProgressionViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    protected override void OnShown()
    {
        if (gameStateStorage.Get() is { IsNeedShowProgressionPopup: true } state)
        {
            state.IsNeedShowProgressionPopup = false;
            gameStateStorage.Save(state);
        }

        Analytics.ProgressionUnlockedScreenOpened(DistrictId.Business);
        tutorialService.AddEvent(TutorialEventId.StartBusinessProgressionTutorial);
    }

    private void Close()
    {
        ViewModel.Hide.Execute(null);
        navigator.ShowProgression(windowProvider, DistrictId.Business, "ProgressionUnlocked");
    }
}
