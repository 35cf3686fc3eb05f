using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>
/// When advertisements may come, and when not. There are none between missions, so whatever concerns interstitials changes nothing.
/// </summary>
public sealed class AdConfig
{
    /// <summary>The least time between two interstitials, counted from any advertisement.</summary>
    public int InterstitialDelaySeconds { get; set; } = 30;

    /// <summary>How many campaign levels stay free of interstitials after a rewarded advertisement.</summary>
    public int NoInterstitialCampaignLevels { get; set; } = 2;

    /// <summary>At this much free memory or less no interstitial comes.</summary>
    public int NoInterstitialFreeRAMInMb { get; set; } = 50;

    public RAMLocation CheckFreeRAMLocation { get; set; }

    /// <summary>Advertisements that are not ready are loaded again and again.</summary>
    public bool IsAdReadinessMonitoringEnabled { get; set; } = true;

    public int CheckAdLoadedIntervalSeconds { get; set; } = 5;

    /// <summary>At exactly this many watched advertisements an event is sent.</summary>
    public int AdWatchedNumberToTriggerAdsWatchedOptimization { get; set; } = 43;

    /// <summary>Rewarded advertisements don't restart the delay of interstitials.</summary>
    public bool IsInterstitialThrottlingByRewardedDisabled { get; set; }

    /// <summary>The delay of interstitials starts when the game has loaded.</summary>
    public bool IsThrottlingStartsWhenGameLoaded { get; set; }

    public int InterstitialDelaySecondsByGameLoaded { get; set; } = 30;

    /// <summary>Screens that offer a rewarded advertisement hold interstitials back, in place of the delay.</summary>
    public bool IsRewardedScreenThrottling { get; set; }

    public int RewardedScreenThrottlingDelaySeconds { get; set; } = 30;

    public bool ShowInterstitialOnFirstSkippedRewardedScreen { get; set; }

    public required List<InterstitialPlacementName> DisableInterstitialPlacements { get; set; }

    public required MediationAdConfig MediationAd { get; set; }
}
