namespace Skyline.Metagame.Features.Metrics;

/// <summary>Takes metrics. When the call returns, everybody has counted and saved.</summary>
public interface IGameMetricWriter
{
    void WriteMetric(IGameMetric gameMetric);
}
