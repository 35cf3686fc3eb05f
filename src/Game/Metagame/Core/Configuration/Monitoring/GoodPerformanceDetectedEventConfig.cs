namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>When a device counts as fast enough. Two members are spelt as the documents have them.</summary>
public sealed class GoodPerformanceDetectedEventConfig
{
    /// <summary>The campaign level at which performance is judged.</summary>
    public int CampignLevel { get; set; }

    /// <summary>The highest average ratio of slow frames that is still good.</summary>
    public int SlowFramRatioMax { get; set; }
}
