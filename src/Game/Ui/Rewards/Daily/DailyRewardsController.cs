using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Daily;
using Skyline.Services.Badges;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;
using ITimer = Skyline.Metagame.Core.Timers.ITimer;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>Hands out the day's rewards and draws the next set when its time has come.</summary>
public sealed class DailyRewardsController(
    IDailyRewardsService dailyRewardsService, IVisualNotificationsService notifications, ICoroutineRunner coroutineRunner,
    IGameStateStorage gameStateStorage) : INeedInitialize, IDisposable
{
    private const float SecondsBetweenChecks = 0.5f;

    private DailyRewards _dailyRewards = null!;
    private Coroutine? _refreshRoutine;

    public event Action? RewardReset;

    public string? RewardSetId => _dailyRewards.RewardSetId;

    public int ClaimedCount => _dailyRewards.ClaimedCount;

    public ITimer RefreshTimer => _dailyRewards.RefreshTimer;

    /// <summary>In the order of claiming.</summary>
    public IReadOnlyList<ContentItem> Rewards => _dailyRewards.RewardSet;

    public void Initialize()
    {
        _dailyRewards = dailyRewardsService.Get();
        _refreshRoutine = coroutineRunner.StartCoroutine(KeepFresh());
    }

    public void Dispose() => _refreshRoutine?.Stop();

    /// <summary>Grants and saves the next reward. If the day has just ended, that is the first of the new one.</summary>
    public ContentItem Claim()
    {
        RefreshIfDue();
        return dailyRewardsService.ClaimReward();
    }

    private IEnumerator KeepFresh()
    {
        while (true)
        {
            RefreshIfDue();
            yield return Wait.RealSeconds(SecondsBetweenChecks);
        }
    }

    private void RefreshIfDue()
    {
        if (RefreshTimer.IsExpired || !RefreshTimer.IsStarted)
        {
            dailyRewardsService.Refresh();
            notifications.SetAmount(VisualNotificationsList.DailyRewardReset, 1);
            RewardReset?.Invoke();
        }
        else if (RefreshTimer.RemainingTime > TimeSpan.FromDays(1))
        {
            // The clock was set back. That earns nothing, but must not hold the next set off for more than a day.
            _dailyRewards.RestartTimer();
            gameStateStorage.Save(gameStateStorage.Get());
        }
    }
}
