namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>What analytics judge by themselves.</summary>
public sealed class AnalyticsConfig
{
    public required GoodPerformanceDetectedEventConfig GoodPerformanceDetectedEvent { get; set; }
}
