using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Skins;

/// <summary>An unlocker that advances with game metrics.</summary>
internal interface IConsumeGameMetricUnlocker
{
    /// <summary>Tells whether the metric changed what is saved.</summary>
    bool ConsumeMetric(IGameMetric metric);
}
