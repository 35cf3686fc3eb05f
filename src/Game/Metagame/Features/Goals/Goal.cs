/*
 * Counts metrics of one type into the GoalState it is given. ConsumeMetric checks the type, then
 * FilterMetric, and only then lets ProceedProgress move Current, so progress lives in that state
 * and not in the goal.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Goals;

/// <summary>The base of goals, which each count one kind of metric into the saved game.</summary>
public abstract class Goal<TMetric>(int goalTarget, GoalState state) : IGoal
    where TMetric : IGameMetric
{
    private readonly GoalState _state = AssertUtils.Required(state);

    public int Current
    {
        get => _state.Current;
        protected set => _state.Current = value;
    }

    public int Target { get; } = goalTarget;

    /// <summary>
    /// ConsumeMetric doesn't look at this, so counting goes on past the target.
    /// </summary>
    public bool IsReached => Current >= Target;

    public bool ConsumeMetric(IGameMetric gameMetric)
    {
        if (gameMetric is not TMetric metric || !FilterMetric(metric))
        {
            return false;
        }

        ProceedProgress(metric);
        return true;
    }

    protected virtual bool FilterMetric(TMetric metric) => true;

    protected abstract void ProceedProgress(TMetric metric);
}
