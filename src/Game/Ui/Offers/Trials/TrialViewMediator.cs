using Skyline.Engine.Core.Injection;
using Skyline.Missions.Flow.Chain;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Units.Services;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Pauses the mission for a trial's popup, and grants the loan after a whole bulletin.</summary>
public abstract class TrialViewMediator<T>(string placement, TrialServices services)
    : OfferViewMediator<T>(services.WindowModelsFactory, services.Tracking), ITick
    where T : TrialViewModel
{
    private bool _isDue;

    public override void Initialize()
    {
        base.Initialize();
        ViewModel.WatchAd.AddListener(() => services.AdWrapper.Watch(ViewModel.WatchAdButton, placement, () =>
        {
            Grant();
            ClosePopup();
        }));
    }

    /// <summary>Opens the popup before play begins, unless the loading screen, a cutscene or another window is in its way.</summary>
    public void Request() => _isDue = CanShow();

    public void Tick()
    {
        // The battle screen shows a moment before the day's announcements, which come first.
        if (_isDue && services.Opening.IsOver && services.InputFocus.IsPlaying && services.TimeScaleService.RequestedTimeScale > 0f)
        {
            _isDue = false;
            services.PopupProvider.Show<T>();
        }
    }

    protected abstract void Fill();

    protected abstract void Grant();

    protected sealed override void OnShown()
    {
        services.TimeScaleService.SetTimeScale(0f);
        Fill();
    }

    protected sealed override void OnHidden()
    {
        services.AdWrapper.Dispose(invokeFailAction: true);
        services.TimeScaleService.ResetTimeScale();
    }
}

/// <summary>What all trials depend on.</summary>
public sealed record TrialServices(
    IWindowModelsFactory WindowModelsFactory,
    IViewNavigationTrackingService Tracking,
    RewardedAdProcessingUiWrapper AdWrapper,
    ITimeScaleService TimeScaleService,
    IPopupProvider PopupProvider,
    IInputFocus InputFocus,
    GameOpening Opening);
