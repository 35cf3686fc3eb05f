/*
 * Narrows the district counter to completed missions that have a reward screen and belong to the
 * configured family.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Counts the completed missions of one family that end with a reward.</summary>
public sealed class CompleteMissionProgressionCounter(
    ProgressionCounterState state, CompleteMissionProgressionCounterConfig counterConfig, int experienceReward, DistrictId districtId)
    : DistrictProgressionCounter<CompleteMissionMetric>(state, counterConfig, experienceReward, districtId)
{
    /// <summary>
    /// The base check keeps the district condition; without it, missions from other districts would
    /// count too.
    /// </summary>
    protected override bool FilterMetric(CompleteMissionMetric metric) =>
        base.FilterMetric(metric) && metric.HasRewardScreen && metric.MissionFamily == counterConfig.MissionFamily;
}
