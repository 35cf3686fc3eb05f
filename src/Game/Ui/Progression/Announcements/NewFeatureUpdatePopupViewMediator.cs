using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Closes the new-feature popup, or leads from it to the progression screen.</summary>
public sealed class NewFeatureUpdatePopupViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<NewFeatureUpdatePopupViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize()
    {
        ViewModel.Back.AddListener(Back);
        ViewModel.LookAtFeatureClick.AddListener(MoveToFeature);
    }

    private void Back() => ViewModel.Hide.Execute(null);

    private void MoveToFeature()
    {
        Back();
        navigator.Show<DistrictProgressionViewModel>();
    }
}
