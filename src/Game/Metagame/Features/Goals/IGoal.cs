using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Goals;

/// <summary>Something to be done a number of times.</summary>
public interface IGoal
{
    int Current { get; }

    int Target { get; }

    bool IsReached { get; }

    /// <summary>Counts a metric if it applies, and returns whether it did.</summary>
    bool ConsumeMetric(IGameMetric gameMetric);
}
