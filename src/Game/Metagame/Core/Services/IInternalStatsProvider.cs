namespace Skyline.Metagame.Core.Services;

/// <summary>Tracks internal statistics: money gained and spent, ads watched, slow frames.</summary>
public interface IInternalStatsProvider
{
    int CumulativeIncome { get; }

    int CumulativeExpense { get; }

    int AdWatchedCount { get; }

    int RewardedAdWatchedCount { get; }

    int InterstitialAdWatchedCount { get; }

    int RewardedAdLastWatchedAtCampaignLevel { get; }

    int GetStatValue(string statName);

    void IncrementStatValue(string statName);

    void IncrementCumulativeIncome(int amount);

    void IncrementCumulativeExpense(int amount);

    void WatchAd();

    void WatchRewardedAd();

    void WatchInterstitialAd();

    /// <summary>Remembers the share of slow frames in the last play of a campaign level.</summary>
    void AddSlowFrameRatio(int campaignLevel, double slowFrameRatio);

    /// <summary>The percentage of slow frames up to a campaign level, if any of these levels was measured.</summary>
    int? GetAvgSlowFrameRatio(int campaignLevel);
}
