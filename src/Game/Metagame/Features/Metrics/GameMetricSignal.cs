using Skyline.Utilities;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>Broadcasts a metric to all consumers.</summary>
public sealed class GameMetricSignal(IGameMetric gameMetric)
{
    public IGameMetric GameMetric { get; } = AssertUtils.Required(gameMetric);
}
