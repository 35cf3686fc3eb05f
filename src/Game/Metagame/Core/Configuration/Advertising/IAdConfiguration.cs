using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Reads when advertisements may come.</summary>
/// <remarks>What is about advertisements between missions changes nothing, as none is ever shown.</remarks>
public interface IAdConfiguration
{
    int InterstitialDelaySeconds { get; }

    int NoInterstitialCampaignLevels { get; }

    int NoInterstitialFreeRAMInMb { get; }

    RAMLocation CheckFreeRAMLocation { get; }

    bool IsAdReadinessMonitoringEnabled { get; }

    int CheckAdLoadedIntervalSeconds { get; }

    int AdWatchedNumberToTriggerAdsWatchedOptimization { get; }

    bool IsInterstitialThrottlingByRewardedDisabled { get; }

    bool IsThrottlingStartsWhenGameLoaded { get; }

    int InterstitialDelaySecondsByGameLoaded { get; }

    bool IsRewardedScreenThrottling { get; }

    int RewardedScreenThrottlingDelaySeconds { get; }

    bool ShowInterstitialOnFirstSkippedRewardedScreen { get; }

    /// <summary>The first campaign level at which any kind of mission may show an interstitial.</summary>
    int LoadInterstitialFromCampaignLevel { get; }

    bool IsInterstitialDisabled(InterstitialPlacementName placementName);
}
