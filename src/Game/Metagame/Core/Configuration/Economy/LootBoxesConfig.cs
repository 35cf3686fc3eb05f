namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>What the loot boxes of the city cost.</summary>
public sealed class LootBoxesConfig
{
    /// <summary>So many chests of a scene open without an advertisement.</summary>
    public int FreeLootBoxesCount { get; set; } = 1;

    public bool IsGraffitiAdRewardDisabled { get; set; }
}
