using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A weighted choice of how rare an item of a pack is.</summary>
public sealed class ContentPackDropRarityConfig
{
    public Rarity Rarity { get; set; }

    public int Weight { get; set; }
}
