using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Time;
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
    /// <summary>Seconds of play before the popup opens. A pause during the fade-in would freeze the fade over it.</summary>
    private const float OpeningDelay = 0.6f;

    private float? _remainingDelay;

    public override void Initialize()
    {
        base.Initialize();
        ViewModel.WatchAd.AddListener(() => services.AdWrapper.Watch(ViewModel.WatchAdButton, placement, () =>
        {
            Grant();
            ClosePopup();
        }));
    }

    /// <summary>Opens the popup as soon as neither the loading screen nor another window is in its way.</summary>
    public void Request() => _remainingDelay = CanShow() ? OpeningDelay : null;

    public void Tick()
    {
        if (_remainingDelay is null || !services.InputFocus.IsPlaying || services.TimeScaleService.RequestedTimeScale == 0f)
        {
            return;
        }

        _remainingDelay -= services.Clock.FrameTime;
        if (_remainingDelay <= 0f)
        {
            _remainingDelay = null;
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
    Clock Clock);
