using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads what content packs give.</summary>
public interface IContentPackConfiguration
{
    /// <summary>Whether a pack gives all it holds instead of drawing from it.</summary>
    bool ShouldDropAll(ContentPackId contentPackId);

    int GetDropCount(ContentPackId contentPackId, IRandomService randomService);

    Rarity GetDropRarity(ContentPackId contentPackId, IRandomService randomService);

    IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetContentDrop(ContentPackId contentPackId);

    IReadOnlyList<ContentDropData> GetContentDrop(ContentPackId contentPackId, Rarity rarity);
}
