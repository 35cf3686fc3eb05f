using Skyline.Utilities;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>Carries a metric to all who count.</summary>
public sealed class GameMetricSignal(IGameMetric gameMetric)
{
    public IGameMetric GameMetric { get; } = AssertUtils.Required(gameMetric);
}
