namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Statistics that the game keeps for its own decisions.</summary>
public sealed class InternalStatsState
{
    public Dictionary<string, int> Data { get; set; } = [];

    /// <summary>The percentage of slow frames in the last play of each campaign level.</summary>
    public Dictionary<int, int> SlowFrameRatio { get; set; } = [];

    public int CumulativeIncome { get; set; }

    public int CumulativeExpense { get; set; }

    public int AdWatchedCount { get; set; }

    public int RewardedAdWatchedCount { get; set; }

    public int InterstitialAdWatchedCount { get; set; }

    public int RewardedAdLastWatchedAtCampaignLevel { get; set; }
}
