/*
 * Serves the good performance thresholds from the analytics section, read through Config at each
 * access.
 */
namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <inheritdoc cref="IGoodPerformanceDetectedEventConfiguration"/>
public sealed class GoodPerformanceDetectedEventConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IGoodPerformanceDetectedEventConfiguration
{
    /// <summary>
    /// The view spells the name correctly; only the stored member keeps the misspelling.
    /// </summary>
    public int CampaignLevel => Config.Analytics.GoodPerformanceDetectedEvent.CampignLevel;

    public int SlowFrameRatioMax => Config.Analytics.GoodPerformanceDetectedEvent.SlowFramRatioMax;
}
