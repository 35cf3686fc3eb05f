/*
 * Passes ad requests on to the provider and wraps the callbacks of rewarded ads in the game's own
 * bookkeeping. OnShown silences the music, OnCompleted counts the ad and tells the requester once
 * the reward is earned, and OnClosed restores the music. Interstitials are refused without asking
 * the provider. Two public times, set by ThrottleInterstitial and by rewarded ads, record how long
 * interstitials are held back.
 */
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Core.Timers;
using Skyline.Services.Audio;
using Skyline.Services.Reporting;

namespace Skyline.Services.Ads;

/// <inheritdoc cref="IAdsService"/>
public sealed class AdsService(
    IAdsProvider provider, IGameStateStorage gameStateStorage, IInternalStatsProvider internalStatsProvider,
    IDateTimeProvider dateTimeProvider, IAdConfiguration adConfiguration, Clock clock) : IAdsService
{
    private const int RewardedAdsOfAKeenFirstDay = 10;

    /// <summary>
    /// The music setting found when the ad appeared, so that closing the ad does not switch on
    /// music that was off before.
    /// </summary>
    private bool _isMusicEnabled;
    /// <summary>
    /// Set by the first screen of rewards and cleared by a completed rewarded ad; in between,
    /// further calls do not extend the hold.
    /// </summary>
    private bool _isRewardedScreenThrottlingStarted;

    public event Action? OnRewardedCompleted;

    public bool IsInitialized => provider.IsInitialized;

    public bool IsRewardedReady => provider.IsRewardedReady;

    public bool IsInterstitialReady => provider.IsInterstitialReady;

    /// <summary>The unscaled time from which the pause between two interstitials counts.</summary>
    public float LastAdsShowTime { get; private set; } = float.MinValue;

    /// <summary>The unscaled time until which a screen of rewards holds interstitials back.</summary>
    public float ThrottleInterstitialUntilTime { get; private set; }

    private float Now => (float)clock.UnscaledTime;

    public void Initialize(Action<bool>? callback = null) => provider.Initialize(callback);

    public void LoadInterstitial() => provider.LoadInterstitial();

    public void LoadRewarded() => provider.LoadRewarded();

    public void ClearInterstitialCallbacks() => provider.ClearInterstitialCallbacks();

    /// <summary>
    /// onFail gets an empty id and the reason "Disabled" before this returns, and onClose is not
    /// called.
    /// </summary>
    public ShowAdResult ShowInterstitial(Action<string>? onClose, AdFailed? onFail, InterstitialPlacementName placement) =>
        ShowAdResult.Disabled.Tell(onFail);

    public ShowAdResult ShowRewarded(Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement) =>
        provider.ShowRewarded(_ => OnShown(), adUnitId => OnCompleted(adUnitId, onComplete), () => OnClosed(onClosed), onFail, placement);

    public void ThrottleInterstitial(ThrottleReason reason)
    {
        if (reason == ThrottleReason.ThrottleByGameLoaded)
        {
            // Shifts the time so that adding InterstitialDelaySeconds gives the moment of loading
            // plus the game-loaded delay: at Now 100, with delays of 20 and 60, it becomes 60, and
            // 60 + 60 = 120 is 20 seconds after loading.
            LastAdsShowTime = adConfiguration.IsThrottlingStartsWhenGameLoaded
                ? Now + adConfiguration.InterstitialDelaySecondsByGameLoaded - adConfiguration.InterstitialDelaySeconds
                : Now;
        }
        else if (adConfiguration.IsRewardedScreenThrottling && !_isRewardedScreenThrottlingStarted)
        {
            ThrottleInterstitialUntilTime = Now + adConfiguration.RewardedScreenThrottlingDelaySeconds;
            _isRewardedScreenThrottlingStarted = true;
        }
    }

    private void OnShown()
    {
        if (MusicManager.Instance is { } music)
        {
            _isMusicEnabled = music.Enabled;
            music.IsEnabled = false;
        }

        ThrottleByRewarded();
    }

    private void OnCompleted(string adUnitId, Action<string>? onComplete)
    {
        internalStatsProvider.WatchRewardedAd();
        // The first day is the 24 hours from CreatedAt, not a calendar day.
        var isFirstDay = dateTimeProvider.UtcNow - gameStateStorage.Get().CreatedAt <= TimeSpan.FromDays(1);
        // Compared after this ad was counted, and with equality, so the tenth ad reports it and
        // the eleventh does not.
        if (isFirstDay && internalStatsProvider.RewardedAdWatchedCount == RewardedAdsOfAKeenFirstDay)
        {
            Analytics.Watched10RewardedAdsInFirstDay();
        }

        internalStatsProvider.WatchAd();
        if (internalStatsProvider.AdWatchedCount == adConfiguration.AdWatchedNumberToTriggerAdsWatchedOptimization)
        {
            Analytics.AdsWatchedOptimization();
        }

        // Cleared before the callbacks, so that a screen of rewards they open can start a new
        // hold.
        _isRewardedScreenThrottlingStarted = false;
        onComplete?.Invoke(adUnitId);
        OnRewardedCompleted?.Invoke();
    }

    private void OnClosed(Action? onClosed)
    {
        if (_isMusicEnabled && MusicManager.Instance is { } music)
        {
            music.IsEnabled = true;
        }

        // Done on showing and again on closing, so the pause ends up counting from the closing and
        // not from the start of the ad.
        ThrottleByRewarded();
        onClosed?.Invoke();
    }

    private void ThrottleByRewarded()
    {
        if (!adConfiguration.IsInterstitialThrottlingByRewardedDisabled)
        {
            LastAdsShowTime = Now;
        }
    }
}
