using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A bundle of contents that is granted whole or rolled at random.</summary>
public sealed class ContentPackConfig
{
    public required ContentPackId Id { get; set; }

    /// <summary>Grants everything; otherwise a random number of items of random rarity.</summary>
    public bool DropAll { get; set; }

    public List<ContentPackDropCountConfig> DropCountSet { get; set; } = [];

    public List<ContentPackDropRarityConfig> DropRaritySet { get; set; } = [];

    public List<ContentPackDropConfig> DropSet { get; set; } = [];

    public ContentPackDropConfig GetContentPackDropConfig(Rarity rarity) =>
        DropSet.GetSingle(drop => drop.Rarity == rarity, "with rarity", rarity);
}

/// <summary>All content packs.</summary>
public sealed class ContentPackSetConfig : ConfigurationAssetList<ContentPackConfig>;
