namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>When a device counts as fast enough. Two members keep the misspelling of the stored documents.</summary>
public sealed class GoodPerformanceDetectedEventConfig
{
    /// <summary>The campaign level at which performance is judged.</summary>
    public int CampignLevel { get; set; }

    /// <summary>The highest average ratio of slow frames that is still good.</summary>
    public int SlowFramRatioMax { get; set; }
}
