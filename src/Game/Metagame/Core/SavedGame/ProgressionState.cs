namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How far a progression has come.</summary>
public class ProgressionState
{
    public int Experience { get; set; }

    public List<CollectRewardLogEntry> CollectedRewardsLog { get; set; } = [];

    public List<ProgressionCounterState> Counters { get; set; } = [];

    public bool ProgressionScreenShown { get; set; }

    /// <summary>A collected reward.</summary>
    public sealed class CollectRewardLogEntry
    {
        public CollectRewardLogEntry()
        {
        }

        public CollectRewardLogEntry(int rewardLevel, bool isAlternateReward)
        {
            RewardLevel = rewardLevel;
            IsAlternateReward = isAlternateReward;
        }

        public int RewardLevel { get; set; }

        public bool IsAlternateReward { get; set; }
    }
}
