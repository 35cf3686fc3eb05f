/*
 * Groups the analytics thresholds by event, one nested section for each.
 */
namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>Thresholds for analytics events.</summary>
public sealed class AnalyticsConfig
{
    public required GoodPerformanceDetectedEventConfig GoodPerformanceDetectedEvent { get; set; }
}
