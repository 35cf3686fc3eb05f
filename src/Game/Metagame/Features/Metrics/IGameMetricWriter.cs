namespace Skyline.Metagame.Features.Metrics;

/// <summary>Writes metrics. All consumers have counted and saved when the call returns.</summary>
public interface IGameMetricWriter
{
    void WriteMetric(IGameMetric gameMetric);
}
