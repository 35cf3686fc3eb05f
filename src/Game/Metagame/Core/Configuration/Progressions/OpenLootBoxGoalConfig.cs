using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Open loot boxes of a type in a district.</summary>
public sealed class OpenLootBoxGoalConfig : GoalConfig
{
    public LootBoxType LootBoxType { get; set; }

    public required DistrictId DistrictId { get; set; }
}
