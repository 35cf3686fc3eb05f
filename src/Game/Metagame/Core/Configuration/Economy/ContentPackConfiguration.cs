/*
 * Answers how a content pack is opened. A caller asks ShouldDropAll first: if true, the
 * GetContentDrop overload without a rarity lists everything; otherwise GetDropCount and
 * GetDropRarity roll the numbers, and the overload with a rarity gives the candidates. Nothing is
 * remembered between calls, so each roll is independent.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IContentPackConfiguration"/>
public sealed class ContentPackConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IContentPackConfiguration
{
    public bool ShouldDropAll(ContentPackId contentPackId) => Pack(contentPackId).DropAll;

    /// <summary>
    /// Weights are relative: 3 and 1 make the first count three times as likely. The pack must list
    /// at least one count, as the result is used unchecked.
    /// </summary>
    public int GetDropCount(ContentPackId contentPackId, IRandomService randomService) =>
        Pack(contentPackId).DropCountSet.SelectWeightedRandom(count => count.Weight, randomService)!.Count;

    public Rarity GetDropRarity(ContentPackId contentPackId, IRandomService randomService) =>
        Pack(contentPackId).DropRaritySet.SelectWeightedRandom(rarity => rarity.Weight, randomService)!.Rarity;

    /// <summary>
    /// Flattens the sets by rarity and keeps each drop's rarity beside it, in configured order.
    /// </summary>
    public IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetContentDrop(ContentPackId contentPackId) =>
        [.. Pack(contentPackId).DropSet.SelectMany(set => set.ContentDrop, (set, drop) => (drop, set.Rarity))];

    /// <summary>
    /// Returns the configuration's own list, not a copy.
    /// </summary>
    public IReadOnlyList<ContentDropData> GetContentDrop(ContentPackId contentPackId, Rarity rarity) =>
        Pack(contentPackId).GetContentPackDropConfig(rarity).ContentDrop;

    private ContentPackConfig Pack(ContentPackId contentPackId) => Config.GetContentPackConfig(contentPackId);
}
