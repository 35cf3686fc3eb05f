namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>Reads when a device counts as fast enough.</summary>
public interface IGoodPerformanceDetectedEventConfiguration
{
    int CampaignLevel { get; }

    int SlowFrameRatioMax { get; }
}
