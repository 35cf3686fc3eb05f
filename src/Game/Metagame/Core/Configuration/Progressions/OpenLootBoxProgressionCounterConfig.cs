using Skyline.Metagame.Core.Configuration.Economy;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Counts the opened loot boxes of a type.</summary>
public sealed class OpenLootBoxProgressionCounterConfig : ProgressionCounterConfig
{
    public LootBoxType LootBoxType { get; set; }
}
