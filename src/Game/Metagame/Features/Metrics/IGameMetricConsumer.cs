namespace Skyline.Metagame.Features.Metrics;

/// <summary>Counts the metrics that concern it.</summary>
public interface IGameMetricConsumer
{
    void ConsumeMetric(IGameMetric gameMetric);
}
