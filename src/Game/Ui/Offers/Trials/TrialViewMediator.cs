using Skyline.Engine.Core.Time;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Units.Services;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Pauses the mission for a trial's popup, and grants the loan after a whole bulletin.</summary>
public abstract class TrialViewMediator<T>(string placement, TrialServices services)
    : OfferViewMediator<T>(services.WindowModelsFactory, services.Tracking)
    where T : TrialViewModel
{
    public override void Initialize()
    {
        base.Initialize();
        ViewModel.WatchAd.AddListener(() => services.AdWrapper.Watch(ViewModel.WatchAdButton, placement, () =>
        {
            Grant();
            ClosePopup();
        }));
    }

    protected abstract bool HasOffer();

    protected abstract void Fill();

    protected abstract void Grant();

    /// <summary>A window that has paused the game already, such as a level-up, is not covered.</summary>
    protected sealed override bool CanShow() => services.Clock.TimeScale > 0f && HasOffer();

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
    Clock Clock);
