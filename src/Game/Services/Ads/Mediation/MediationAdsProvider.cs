/*
 * Chooses a loaded ad unit, shows it through the mediation SDK and reports what it earned.
 * Initialize requests the first loads; ShowRewarded and ShowInterstitial both go through Show,
 * which refuses at once or creates an AdShowing with the request's callbacks. The SDK reports to
 * that object, which on closing or a failed display runs Leave, then the requester's callback,
 * then the reload of the unit. The watchdog runs from just before an SDK call until initialization
 * reports back or the ad is over.
 */
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Services.Reporting.Startup;
using Skyline.Services.Watchdog;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Services.Ads.Mediation;

/// <summary>Gets ads from the mediation SDK and guards its slow calls with the hang watchdog.</summary>
public sealed class MediationAdsProvider(
    IMediationSdk sdk, IAppAnalyticService appAnalyticService, IAttributionSdk attributionSdk, IMediationAdConfiguration configuration,
    IAdConfiguration adConfiguration, IGameFeaturesConfiguration features, IViewNavigationTrackingService views,
    IHangWatchdogService watchdog, ICampaignLevelProvider campaignLevelProvider, INetwork network) : IAdsProvider, IDisposable
{
    private const string RewardedAdViewName = "RewardedAd";
    private const string InterstitialAdViewName = "InterstitialAd";
    private const string Dollars = "USD";

    /// <summary>
    /// The latest interstitial, kept after it closes until the next one replaces it, so that its
    /// callbacks can be cleared from outside.
    /// </summary>
    private AdShowing? _interstitial;

    public bool IsInitialized => sdk.IsInitialized;

    public bool IsRewardedReady => Rewarded.Ready is not null;

    public bool IsInterstitialReady => Interstitials.Ready is not null;

    /// <summary>
    /// Created on first use and then kept, so loading and showing work on the same instance; the
    /// fallback is null while its feature is off.
    /// </summary>
    private AdUnits Rewarded => field ??= new AdUnits(
        AdKind.Rewarded, sdk, features,
        () => (configuration.RewardedAdUnitId, features.IsRewardedFallbackAdEnabled ? configuration.RewardedFallbackAdUnitId : null),
        mayLoad: static () => true);

    /// <summary>
    /// With the level setting on and a threshold of 5, level 4 requests nothing and level 5 loads.
    /// This holds back loading only, not the showing of a unit that is ready.
    /// </summary>
    private AdUnits Interstitials => field ??= new AdUnits(
        AdKind.Interstitial, sdk, features,
        () => (configuration.InterstitialAdUnitId,
            features.IsInterstitialFallbackAdEnabled ? configuration.InterstitialFallbackAdUnitId : null),
        mayLoad: () => !features.LoadInterstitialFromSpecificCampaignLevel
            || campaignLevelProvider.CurrentLevel >= adConfiguration.LoadInterstitialFromCampaignLevel);

    /// <summary>Once initialized, further calls do nothing and their callback is not invoked.</summary>
    public void Initialize(Action<bool>? callback = null)
    {
        if (sdk.IsInitialized)
        {
            return;
        }

        watchdog.Start("InitAd");
        sdk.Initialize(configuration.SdkKey, configuration.IsVerboseLogging, isSuccess =>
        {
            watchdog.Stop();
            // Comes before the first loads, so that the networks are told before they are asked
            // for ads.
            sdk.LimitDataUse();
            LoadInterstitial();
            LoadRewarded();
            callback?.Invoke(isSuccess);
        });
    }

    public void LoadInterstitial() => Interstitials.Load();

    public void LoadRewarded() => Rewarded.Load();

    /// <summary>
    /// Only the requester's callbacks go; hiding the view, stopping the watchdog and reloading
    /// still happen when the ad ends.
    /// </summary>
    public void ClearInterstitialCallbacks() => _interstitial?.ClearCallbacks();

    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, AdFailed? onFail, string placement) =>
        Show(Interstitials, InterstitialAdViewName, placement, onFail, showing =>
        {
            showing.Shown = onShow;
            showing.Close = onClose;
            _interstitial = showing;
        });

    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement) =>
        Show(Rewarded, RewardedAdViewName, placement, onFail, showing =>
        {
            showing.Shown = onShow;
            showing.Complete = onComplete;
            // Runs when the ad is hidden, with or without a reward; a failed display calls Failed
            // instead.
            showing.Close = _ => onClosed?.Invoke();
        });

    public void Dispose()
    {
        Rewarded.Dispose();
        Interstitials.Dispose();
    }

    private ShowAdResult Show(AdUnits units, string viewName, string placement, AdFailed? onFail, Action<AdShowing> listen)
    {
        if (!sdk.IsInitialized)
        {
            return ShowAdResult.NotInitialized.Tell(onFail);
        }

        if (units.Ready is not { } adUnitId)
        {
            // The network only decides which reason is given; a ready unit is shown without asking
            // about it.
            return (network.IsReachable ? ShowAdResult.NotReady : ShowAdResult.NoInternet).Tell(onFail);
        }

        var showing = new AdShowing(Leave, units.Load, (id, info, dollars) => ReportRevenue(units.Kind, id, info, dollars))
        {
            Failed = onFail,
        };
        // The callbacks, the view and the watchdog must be set up before sdk.Show, which may
        // report before it returns: LocalMediationSdk calls OnDisplayed or OnDisplayFailed inside
        // it, and the latter runs Leave at once.
        listen(showing);
        views.ShowView(viewName);
        watchdog.Start($"Show{units.Kind}");
        sdk.Show(units.Kind, adUnitId, placement, showing);
        return ShowAdResult.Success;

        void Leave()
        {
            views.HideView(viewName);
            watchdog.Stop();
        }
    }

    private void ReportRevenue(AdKind kind, string adUnitId, AdInfo info, double dollars)
    {
        // This and the event below name the unit from AdInfo; only the last report uses the id
        // that came with the callback.
        attributionSdk.TrackAdRevenue(new AdRevenue(sdk.Name, dollars, Dollars, info.NetworkName, info.AdUnitIdentifier, info.Placement));
        appAnalyticService.SendEvent("ad_impression", new()
        {
            ["ad_platform"] = sdk.Name,
            ["ad_source"] = info.NetworkName,
            ["ad_unit_name"] = info.AdUnitIdentifier,
            ["ad_format"] = info.AdFormat,
            ["value"] = dollars,
            ["placement"] = info.Placement,
            ["currency"] = Dollars,
        });
        Analytics.AdWatchPaid(adUnitId, info.Placement, isRewarded: kind == AdKind.Rewarded);
    }
}
