using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Goals;

/// <summary>Complete missions that end with a reward.</summary>
public sealed class CompleteMissionGoal(int goalTarget, GoalState state) : SimpleGoal<CompleteMissionMetric>(goalTarget, state)
{
    protected override bool FilterMetric(CompleteMissionMetric metric) => metric.HasRewardScreen;
}
