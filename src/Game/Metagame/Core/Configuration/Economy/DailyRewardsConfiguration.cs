/*
 * Draws a round of daily rewards and reads its contents. The draw returns only an id, which the
 * caller can keep and pass to GetRewards later, so the same round is found again without a new
 * draw.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Utilities;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IDailyRewardsConfiguration"/>
public sealed class DailyRewardsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IDailyRewardsConfiguration
{
    public TimeSpan TimerRefreshTimestamp => Config.DailyRewards.RefreshTimerAtUtc;

    /// <summary>
    /// Each call draws anew. A draw that yields no set is reported as a configuration error.
    /// </summary>
    public string GetRewardSetId(IRandomService randomService) =>
        (Config.DailyRewards.RewardSets.SelectRandom(randomService) ?? throw new ConfigurationException("There are no daily rewards")).Id;

    public IReadOnlyList<ContentItem> GetRewards(string rewardSetId)
    {
        AssertUtils.NotEmpty(rewardSetId, nameof(rewardSetId));
        // Clones each reward, so a caller that changes one doesn't alter the configuration.
        return [.. Config.DailyRewards.GetDailyRewardSetConfig(rewardSetId).Rewards.Select(reward => reward.Clone())];
    }
}
