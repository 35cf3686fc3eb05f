using Skyline.Metagame.Core.Info;
using Skyline.Services.Ads.Mediation;

namespace Skyline.Services.Reporting;

// The events of advertisements.
public sealed partial class Analytics
{
    public static void AdWatched(string adUnitId, string placement, bool isRewarded) =>
        Product(AnalyticEvent.AdWatched, ("RAM", Ram), ("AdUnitId", adUnitId), ("Type", AdType(isRewarded)), ("Placement", placement));

    public static void AdWatchTriggered(string placement, bool isRewarded, bool isAdReady) => Product(
        AnalyticEvent.AdWatchTriggered, ("RAM", Ram), ("Type", AdType(isRewarded)), ("Placement", placement), ("IsAdReady", isAdReady));

    public static void AdWatchPaid(string adUnitId, string placement, bool isRewarded) =>
        Product(AnalyticEvent.AdWatchPaid, ("RAM", Ram), ("AdUnitId", adUnitId), ("Type", AdType(isRewarded)), ("Placement", placement));

    public static void AdWatchFailed(string adUnitId, string placement, bool isRewarded, string reason) => Product(
        AnalyticEvent.AdWatchFailed, ("RAM", Ram), ("AdUnitId", adUnitId), ("Type", AdType(isRewarded)), ("Placement", placement),
        ("Reason", reason));

    public static void AdLoaded(string adUnitId, AdInfo adInfo) =>
        Product(AnalyticEvent.AdLoaded, ("AdUnitId", adUnitId), ("AdInfo", Instance?._dataSerializer.Serialize(adInfo)));

    public static void AdLoadFailed(string adUnitId, ErrorInfo errorInfo) =>
        Product(AnalyticEvent.AdLoadFailed, ("AdUnitId", adUnitId), ("ErrorInfo", Instance?._dataSerializer.Serialize(errorInfo)));

    public static void Watched10RewardedAdsInFirstDay()
    {
        SendAppAnalyticEvent(AnalyticEvent.Watched10RewardedInFirstDay);
        Instance?.Plain(AnalyticEvent.Watched10RewardedInFirstDay, Instance._tokens.Watched10RewardedInFirstDayEventToken);
    }

    public static void AdsWatchedOptimization() => SendAppAnalyticEvent(AnalyticEvent.AdsWatchedOptimization);

    public static void InstantMoneyStart() => Product("InstantMoneyStart");

    private static string AdType(bool isRewarded) => isRewarded ? "Rewarded" : "Interstitial";
}
