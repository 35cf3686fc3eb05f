using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Goals;

/// <summary>A goal to which every metric adds one.</summary>
public abstract class SimpleGoal<TMetric>(int goalTarget, GoalState state) : Goal<TMetric>(goalTarget, state)
    where TMetric : IGameMetric
{
    protected override void ProceedProgress(TMetric metric) => Current++;
}
