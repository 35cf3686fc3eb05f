using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Leads to the progression screen, where Chinatown's tab then unlocks.</summary>
public sealed class UnlockChinatownProgressionViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IWindowProvider windowProvider,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockChinatownProgressionViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    protected override void OnShown() => Analytics.ProgressionUnlockedScreenOpened(DistrictId.Chinatown);

    private void Close()
    {
        ViewModel.Hide.Execute(null);
        navigator.ShowProgression(windowProvider, DistrictId.Business, "ProgressionUnlocked")
            .PlayUnlockDistrictAnimation.Execute(DistrictId.Chinatown);
    }
}
