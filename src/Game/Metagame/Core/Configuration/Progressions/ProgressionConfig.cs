namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>A ladder of levels that is climbed with experience.</summary>
public abstract class ProgressionConfig
{
    public int CampaignLevelRequiredForUnlock { get; set; }

    /// <summary>What the progression counts, in the order in which it is shown.</summary>
    public required List<ProgressionCounterExperienceRewardConfig> CounterExperienceRewards { get; set; }

    /// <summary>The levels in rising order of number and experience.</summary>
    public required List<ProgressionLevelConfig> Levels { get; set; }

    public ProgressionLevelConfig GetLevelConfig(int level) => Levels.GetSingle(entry => entry.Level == level, "with level", level);
}
