using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Counts one kind of action, each of which earns experience.</summary>
public interface IProgressionCounter : IProgressionCounterInfo
{
    /// <summary>Counts a metric if it applies, and returns whether it did.</summary>
    bool ConsumeMetric(IGameMetric gameMetrics, out int experienceReward);
}
