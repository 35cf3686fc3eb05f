using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A bundle of contents that is given whole, or from which some items are drawn.</summary>
public sealed class ContentPackConfig
{
    public required ContentPackId Id { get; set; }

    /// <summary>Everything is given; off draws a number of items, each of a drawn rarity.</summary>
    public bool DropAll { get; set; }

    public List<ContentPackDropCountConfig> DropCountSet { get; set; } = [];

    public List<ContentPackDropRarityConfig> DropRaritySet { get; set; } = [];

    public List<ContentPackDropConfig> DropSet { get; set; } = [];

    public ContentPackDropConfig GetContentPackDropConfig(Rarity rarity) =>
        DropSet.GetSingle(drop => drop.Rarity == rarity, "with rarity", rarity);
}

/// <summary>All content packs.</summary>
public sealed class ContentPackSetConfig : ConfigurationAssetList<ContentPackConfig>;
