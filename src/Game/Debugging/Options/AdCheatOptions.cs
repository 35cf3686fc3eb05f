/*
 * Lets a developer play an interstitial or a rewarded ad from the debug panel and reports its
 * course to analytics under the placement "CheatMenu". Both buttons do nothing while no ad of
 * their kind is ready. The trigger is reported before the ad is shown, and the callbacks then
 * report either a view or a failure with its reason.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Ads;
using Skyline.Services.Ads.Mediation;
using Skyline.Services.Reporting;

namespace Skyline.Debugging.Options;

/// <summary>Shows advertisements without a reward.</summary>
[DebugCategory("Ad", 1)]
public sealed class AdCheatOptions(DebugPanel panel, IAdsService ads, IMediationSdk sdk) : ICheatOptions
{
    private const string Placement = "CheatMenu";

    [DebugOption("Watch Interstitial Ad", 1)]
    public void WatchInterstitialAd()
    {
        if (ads.IsInterstitialReady)
        {
            Analytics.AdWatchTriggered(Placement, isRewarded: false, isAdReady: true);
            ads.ShowInterstitial(
                static adUnitId => Analytics.AdWatched(adUnitId, Placement, isRewarded: false),
                static (adUnitId, reason) => Analytics.AdWatchFailed(adUnitId, Placement, isRewarded: false, reason),
                new InterstitialPlacementName(Placement));
        }
    }

    [DebugOption("Watch Rewarded Ad", 1)]
    public void WatchRewardedAd()
    {
        if (ads.IsRewardedReady)
        {
            panel.IsVisible = false;
            Analytics.AdWatchTriggered(Placement, isRewarded: true, isAdReady: true);
            // With onClosed null, the callbacks only write analytics, so watching to the end
            // grants nothing here.
            ads.ShowRewarded(
                static adUnitId => Analytics.AdWatched(adUnitId, Placement, isRewarded: true),
                onClosed: null,
                static (adUnitId, reason) => Analytics.AdWatchFailed(adUnitId, Placement, isRewarded: true, reason),
                Placement);
        }
    }

    /// <summary>
    /// Writes one line about the SDK and ad readiness to the log; no window opens. Its own category
    /// attribute places it under "Mediation" instead of the class's "Ad".
    /// </summary>
    [DebugCategory("Mediation", 2), DebugOption("Show Mediation Debugger")]
    public void ShowMediationDebugger() => Log.Info(
        $"{sdk.Name}: initialized {sdk.IsInitialized}, interstitial ready {ads.IsInterstitialReady}, rewarded ready {ads.IsRewardedReady}");
}
