/*
 * Declares the questions that can be asked of any progression; the progression is passed in with
 * each call.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Answers for a progression what its numbers mean.</summary>
public interface IProgressionConfiguration
{
    IReadOnlyList<IProgressionCounterConfig> GetAllCounters(ProgressionConfig progressionConfig);

    int GetMaxExperience(ProgressionConfig progressionConfig);

    /// <summary>
    /// Below the first level the result is level 0; at the last level the progress is 0 of 0.
    /// </summary>
    ProgressionLevelInfo GetLevelInfo(int currentExperience, ProgressionConfig progressionConfig);

    int GetCounterExperienceReward(ProgressionCounterId progressionCounterId, ProgressionConfig progressionConfig);

    IReadOnlyList<IProgressionRewardInfo> GetAllRewards(ProgressionConfig progressionConfig);

    /// <summary>
    /// The total counted from nothing, not the step from the previous level.
    /// </summary>
    int GetExperienceRequired(int level, ProgressionConfig config);
}
