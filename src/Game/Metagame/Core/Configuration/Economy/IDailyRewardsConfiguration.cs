using Skyline.Metagame.Core.Contents;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the daily rewards.</summary>
public interface IDailyRewardsConfiguration
{
    /// <summary>The time of day, in UTC, at which the rewards change.</summary>
    TimeSpan TimerRefreshTimestamp { get; }

    string GetRewardSetId(IRandomService randomService);

    IReadOnlyList<ContentItem> GetRewards(string rewardSetId);
}
