using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Counts one kind of deed, each of which earns experience.</summary>
public interface IProgressionCounter : IProgressionCounterInfo
{
    /// <summary>Counts a metric if it concerns the counter, and tells whether it did.</summary>
    bool ConsumeMetric(IGameMetric gameMetrics, out int experienceReward);
}
