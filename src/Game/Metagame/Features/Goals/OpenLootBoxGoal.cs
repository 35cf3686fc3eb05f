/*
 * Narrows a counting goal to certain loot boxes: ConsumeMetric in the base class asks FilterMetric
 * first, so an opened box adds one only if both its type and its district match those given here.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Goals;

/// <summary>Open loot boxes of one type in one district.</summary>
public sealed class OpenLootBoxGoal(int goalTarget, GoalState state, LootBoxType lootBoxType, DistrictId districtId)
    : SimpleGoal<OpenLootBoxMetric>(goalTarget, state)
{
    public LootBoxType LootBoxType { get; } = lootBoxType;

    public DistrictId DistrictId { get; } = districtId;

    protected override bool FilterMetric(OpenLootBoxMetric metric) =>
        metric.LootBoxType == LootBoxType && metric.DistrictId == DistrictId;
}
