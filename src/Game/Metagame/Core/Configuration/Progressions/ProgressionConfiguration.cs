/*
 * Turns the stored ladder of a progression into levels, progress and rewards. The progression
 * comes in as an argument, and only GetAllCounters also reads Config, to resolve counter ids
 * against the shared counter set. The level methods rely on Levels being filled and in rising
 * order.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <inheritdoc cref="IProgressionConfiguration"/>
public abstract class ProgressionConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IProgressionConfiguration
{
    public IReadOnlyList<IProgressionCounterConfig> GetAllCounters(ProgressionConfig progressionConfig)
    {
        // The result keeps the order of CounterExperienceRewards; an id that is missing from the
        // set makes the whole call throw.
        var counters = Config.ProgressionCounterSet;
        return
        [
            .. progressionConfig.CounterExperienceRewards
                .Select(reward => counters.GetProgressionCounterConfig(reward.ProgressionCounterId)),
        ];
    }

    /// <summary>
    /// The last entry counts as the highest, and an empty list throws.
    /// </summary>
    public int GetMaxExperience(ProgressionConfig progressionConfig) => progressionConfig.Levels.Last().ExperienceRequired;

    public ProgressionLevelInfo GetLevelInfo(int currentExperience, ProgressionConfig progressionConfig)
    {
        var levels = progressionConfig.Levels;
        // Searches from the end, so the highest level already reached wins. With level 1 at 100
        // and level 2 at 250, an experience of 180 finds level 1 and gives 80 of 150.
        var current = levels.FindLast(level => level.ExperienceRequired <= currentExperience);
        if (current is null)
        {
            // Not even the first level is reached, so progress is counted from nothing towards it.
            return new ProgressionLevelInfo(0, currentExperience, levels.First().ExperienceRequired, IsMaxLevel: false);
        }

        // This must come before the search for the next level, which would find none and throw.
        if (current == levels[^1])
        {
            return new ProgressionLevelInfo(current.Level, 0, 0, IsMaxLevel: true);
        }

        // Level numbers must have no gaps, since First throws when the following number is absent.
        var next = levels.First(level => level.Level == current.Level + 1);
        return new ProgressionLevelInfo(
            current.Level,
            currentExperience - current.ExperienceRequired,
            next.ExperienceRequired - current.ExperienceRequired,
            IsMaxLevel: false);
    }

    public int GetCounterExperienceReward(ProgressionCounterId progressionCounterId, ProgressionConfig progressionConfig)
    {
        AssertUtils.NotEmpty(progressionCounterId, nameof(progressionCounterId));
        AssertUtils.NotNull(progressionConfig, nameof(progressionConfig));
        // Throws when the progression does not list the counter; of duplicates the first one
        // counts.
        return progressionConfig.CounterExperienceRewards
            .First(reward => reward.ProgressionCounterId == progressionCounterId)
            .ExperienceReward;
    }

    /// <summary>
    /// Hands out the stored list itself, as each level is its own reward info.
    /// </summary>
    public IReadOnlyList<IProgressionRewardInfo> GetAllRewards(ProgressionConfig progressionConfig) => progressionConfig.Levels;

    public int GetExperienceRequired(int level, ProgressionConfig config)
    {
        AssertUtils.NotNull(config, nameof(config));
        return config.GetLevelConfig(level).ExperienceRequired;
    }
}
