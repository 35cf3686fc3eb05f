using Skyline.Engine.Core;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Units.Services;

namespace Skyline.Ui.Unlocks;

/// <summary>Keeps a feature's announcement up long enough to be read, then returns to play.</summary>
public sealed class UnlockFeatureViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    Runtime runtime,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockFeatureScreenViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    public const float DelayTimeLimit = 2f;

    private double _shownAt;

    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    protected override void OnShown() => _shownAt = runtime.Clock.UnscaledTime;

    private void Close()
    {
        if (runtime.Clock.UnscaledTime - _shownAt >= DelayTimeLimit)
        {
            navigator.Show<BattleScreenViewModel>();
        }
    }
}
