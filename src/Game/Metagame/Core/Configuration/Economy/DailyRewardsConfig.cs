namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The daily rewards and when they change.</summary>
public sealed class DailyRewardsConfig
{
    /// <summary>The time of day.</summary>
    public TimeSpan RefreshTimerAtUtc { get; set; }

    public required DailyRewardSetListConfig RewardSets { get; set; }

    public DailyRewardSetConfig GetDailyRewardSetConfig(string rewardSetId) =>
        RewardSets.GetSingle(set => set.Id == rewardSetId, "with id", rewardSetId);
}
