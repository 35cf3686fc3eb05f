/*
 * Keeps counters in the InternalStats part of the saved game. Reads go through Stats, which asks
 * the storage anew on each access; writes go through Change, which loads the state, alters it and
 * saves it at once. The object itself holds no counter.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Services;

/// <inheritdoc cref="IInternalStatsProvider"/>
public sealed class InternalStatsProvider(IGameStateStorage gameStateStorage) : IInternalStatsProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    public int CumulativeIncome => Stats.CumulativeIncome;

    public int CumulativeExpense => Stats.CumulativeExpense;

    public int AdWatchedCount => Stats.AdWatchedCount;

    public int RewardedAdWatchedCount => Stats.RewardedAdWatchedCount;

    public int InterstitialAdWatchedCount => Stats.InterstitialAdWatchedCount;

    public int RewardedAdLastWatchedAtCampaignLevel => Stats.RewardedAdLastWatchedAtCampaignLevel;

    private InternalStatsState Stats => _gameStateStorage.Get().InternalStats;

    public int GetStatValue(string statName)
    {
        AssertUtils.NotEmpty(statName, nameof(statName));
        // A name that was never counted reads as 0, so its first increment stores 1.
        return Stats.Data.GetValueOrDefault(statName);
    }

    public void IncrementStatValue(string statName)
    {
        var value = GetStatValue(statName) + 1;
        Change(stats => stats.Data[statName] = value);
    }

    public void IncrementCumulativeIncome(int amount) => Change(stats => stats.CumulativeIncome += amount);

    public void IncrementCumulativeExpense(int amount) => Change(stats => stats.CumulativeExpense += amount);

    public void WatchAd() => Change(stats => stats.AdWatchedCount++);

    public void WatchRewardedAd()
    {
        var campaignLevel = _gameStateStorage.Get().CampaignProgress.CurrentLevel;
        Change(stats =>
        {
            stats.RewardedAdWatchedCount++;
            stats.RewardedAdLastWatchedAtCampaignLevel = campaignLevel;
        });
    }

    public void WatchInterstitialAd() => Change(stats => stats.InterstitialAdWatchedCount++);

    public void AddSlowFrameRatio(int campaignLevel, double slowFrameRatio)
    {
        // Stored as a whole percentage: 0.126 becomes 13. Another play of the same level replaces
        // the value.
        var percentage = (int)Math.Round(slowFrameRatio * 100);
        Change(stats => stats.SlowFrameRatio[campaignLevel] = percentage);
    }

    public int? GetAvgSlowFrameRatio(int campaignLevel)
    {
        // Levels without a measurement are left out, not counted as 0: with 10 at level 1 and 20
        // at level 3, asking for level 3 gives 15.
        var measured = Stats.SlowFrameRatio.Where(level => level.Key >= 1 && level.Key <= campaignLevel).ToArray();
        return measured.Length == 0 ? null : (int)Math.Round(measured.Average(level => level.Value));
    }

    /// <summary>
    /// The callback must change the state in place, because the object passed in belongs to the
    /// game state that is saved next.
    /// </summary>
    private void Change(Action<InternalStatsState> change)
    {
        var gameState = _gameStateStorage.Get();
        change(gameState.InternalStats);
        _gameStateStorage.Save(gameState);
    }
}
