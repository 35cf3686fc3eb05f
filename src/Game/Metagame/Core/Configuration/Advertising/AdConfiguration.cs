using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <inheritdoc cref="IAdConfiguration"/>
public sealed class AdConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IAdConfiguration
{
    public int InterstitialDelaySeconds => Ad.InterstitialDelaySeconds;

    public int NoInterstitialCampaignLevels => Ad.NoInterstitialCampaignLevels;

    public int NoInterstitialFreeRAMInMb => Ad.NoInterstitialFreeRAMInMb;

    public RAMLocation CheckFreeRAMLocation => Ad.CheckFreeRAMLocation;

    public bool IsAdReadinessMonitoringEnabled => Ad.IsAdReadinessMonitoringEnabled;

    public int CheckAdLoadedIntervalSeconds => Ad.CheckAdLoadedIntervalSeconds;

    public int AdWatchedNumberToTriggerAdsWatchedOptimization => Ad.AdWatchedNumberToTriggerAdsWatchedOptimization;

    public bool IsInterstitialThrottlingByRewardedDisabled => Ad.IsInterstitialThrottlingByRewardedDisabled;

    public bool IsThrottlingStartsWhenGameLoaded => Ad.IsThrottlingStartsWhenGameLoaded;

    public int InterstitialDelaySecondsByGameLoaded => Ad.InterstitialDelaySecondsByGameLoaded;

    public bool IsRewardedScreenThrottling => Ad.IsRewardedScreenThrottling;

    public int RewardedScreenThrottlingDelaySeconds => Ad.RewardedScreenThrottlingDelaySeconds;

    public bool ShowInterstitialOnFirstSkippedRewardedScreen => Ad.ShowInterstitialOnFirstSkippedRewardedScreen;

    public int LoadInterstitialFromCampaignLevel
    {
        get
        {
            var config = Config;
            return Math.Min(
                config.GameSettings.ShowInterstitialsOnLevel,
                Math.Min(
                    config.EncounterMissionConfig.ShowInterstitialFromCampaignLevel,
                    config.SideMissionMetaConfig.ShowInterstitialFromCampaignLevel));
        }
    }

    private AdConfig Ad => Config.Ad;

    public bool IsInterstitialDisabled(InterstitialPlacementName placementName) =>
        Ad.DisableInterstitialPlacements.Contains(placementName);
}
