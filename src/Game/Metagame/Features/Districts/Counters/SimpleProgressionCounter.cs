/*
 * Raises the count by one for each accepted metric and returns the fixed experience.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>A counter that gives the same experience for every action.</summary>
public abstract class SimpleProgressionCounter<TMetric>(
    ProgressionCounterState state, IProgressionCounterConfig counterConfig, int experienceReward)
    : ProgressionCounter<TMetric>(state, counterConfig)
    where TMetric : IGameMetric
{
    protected override int ProceedProgress(TMetric metric)
    {
        // The size of an action plays no part: three metrics add 3 and earn three times the
        // experience.
        Current++;
        return experienceReward;
    }
}
