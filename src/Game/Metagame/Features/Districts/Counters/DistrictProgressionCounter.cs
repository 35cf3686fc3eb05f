/*
 * Adds a district condition to the simple counter, so that a metric counts only if it comes from
 * the counter's own district.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>A counter of what the player does in one district.</summary>
public abstract class DistrictProgressionCounter<TMetric> : SimpleProgressionCounter<TMetric>
    where TMetric : IDistrictGameMetric
{
    private readonly DistrictId _districtId;

    protected DistrictProgressionCounter(
        ProgressionCounterState state, IProgressionCounterConfig counterConfig, int experienceReward, DistrictId districtId)
        : base(state, counterConfig, experienceReward)
    {
        // An empty id is rejected here, when the counter is made, and not at the first metric.
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        _districtId = districtId;
    }

    /// <summary>
    /// Overrides that add conditions must call this one too, or the district is no longer checked.
    /// </summary>
    protected override bool FilterMetric(TMetric metric) => metric.DistrictId == _districtId;
}
