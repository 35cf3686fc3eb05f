/*
 * Runs one day's reward set: Refresh picks a set, resets the count and restarts the timer, and
 * ClaimReward then hands out the set's items in order. The set's id, the count and the timer live
 * in the saved state, which this class changes but doesn't save.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;
using ITimer = Skyline.Metagame.Core.Timers.ITimer;
using Timer = Skyline.Metagame.Core.Timers.Timer;

namespace Skyline.Metagame.Features.Daily;

/// <summary>The rewards of a day, claimed one after another until the next day's come.</summary>
public sealed class DailyRewards(
    DailyRewardsState state,
    IDailyRewardsConfiguration dailyRewardsConfiguration,
    IDateTimeProvider dateTimeProvider,
    IRandomService randomService)
{
    private static readonly TimeSpan OneDay = TimeSpan.FromDays(1);

    /// <summary>
    /// Initializers run from top to bottom, so this check comes before RefreshTimer reads
    /// state.Timer.
    /// </summary>
    private readonly DailyRewardsState _state = AssertUtils.Required(state);
    private readonly IDailyRewardsConfiguration _dailyRewardsConfiguration = AssertUtils.Required(dailyRewardsConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.Required(dateTimeProvider);
    private readonly IRandomService _randomService = AssertUtils.Required(randomService);

    public string? RewardSetId
    {
        get => _state.RewardSetId;
        set => _state.RewardSetId = value;
    }

    public int ClaimedCount
    {
        get => _state.ClaimedCount;
        set => _state.ClaimedCount = value;
    }

    /// <summary>
    /// Needs a set id, which Refresh provides.
    /// </summary>
    public IReadOnlyList<ContentItem> RewardSet => _dailyRewardsConfiguration.GetRewards(RewardSetId!);

    /// <summary>Runs until the next day's rewards.</summary>
    public ITimer RefreshTimer { get; } = new Timer(state.Timer, dateTimeProvider);

    /// <summary>
    /// The timer is checked first, so the set isn't looked up once the day is over. Of three
    /// rewards, counts 0 to 2 allow a claim and 3 doesn't.
    /// </summary>
    public bool CanClaimReward() => !RefreshTimer.IsExpired && ClaimedCount < RewardSet.Count;

    /// <summary>
    /// The count is both the index of the next reward and the number claimed: at 0 it returns the
    /// first item and becomes 1.
    /// </summary>
    public ContentItem ClaimReward() => CanClaimReward()
        ? RewardSet[ClaimedCount++]
        : throw new InvalidOperationException("Can't claim reward now");

    public void Refresh()
    {
        RewardSetId = _dailyRewardsConfiguration.GetRewardSetId(_randomService);
        // Without this the new set would start at the old set's position.
        ClaimedCount = 0;
        RestartTimer();
    }

    public void RestartTimer() => SetExpirationTimerAtTime(_dailyRewardsConfiguration.TimerRefreshTimestamp);

    /// <summary>Lets the timer run until the next time that the clock shows this time of day.</summary>
    public void SetExpirationTimerAtTime(TimeSpan restartAtTime)
    {
        var now = _dateTimeProvider.UtcNow;
        var next = now.Date + restartAtTime;
        // With a time of 06:00, at 05:00 UTC the timer runs 1 hour; at 22:00 today's 06:00 has
        // passed, so it runs 8 hours. At exactly 06:00 it runs a full day.
        RefreshTimer.Start((next > now ? next : next + OneDay) - now);
    }
}
