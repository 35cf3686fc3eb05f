/*
 * Narrows the district counter to loot boxes of the configured type.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Counts the opened loot boxes of one type.</summary>
public sealed class OpenLootBoxProgressionCounter(
    ProgressionCounterState state, OpenLootBoxProgressionCounterConfig counterConfig, int experienceReward, DistrictId districtId)
    : DistrictProgressionCounter<OpenLootBoxMetric>(state, counterConfig, experienceReward, districtId)
{
    /// <summary>
    /// Read once from the configuration when the counter is made, then used for each metric.
    /// </summary>
    public LootBoxType LootBoxType { get; } = counterConfig.LootBoxType;

    /// <summary>
    /// Both must match: the right box type opened in another district isn't counted.
    /// </summary>
    protected override bool FilterMetric(OpenLootBoxMetric metric) => base.FilterMetric(metric) && metric.LootBoxType == LootBoxType;
}
