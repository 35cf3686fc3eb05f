/*
 * Turns a pack's configuration into content items. DropContent either takes every configured drop
 * or lets Draw pick as many as the configuration rolls; both build their items through ItemOf, and
 * nothing is granted here.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Grants;

/// <summary>Rolls the contents of a pack: everything, or a random subset without duplicates.</summary>
public sealed class ContentPack
{
    private readonly IContentPackConfiguration _contentPackConfiguration;
    private readonly IRandomService _randomService;

    public ContentPack(ContentPackId id, IContentPackConfiguration contentPackConfiguration, IRandomService randomService)
    {
        AssertUtils.NotEmpty(id, nameof(id));
        Id = id;
        _contentPackConfiguration = AssertUtils.Required(contentPackConfiguration);
        _randomService = AssertUtils.Required(randomService);
    }

    public ContentPackId Id { get; }

    /// <summary>
    /// Each call evaluates the configuration again, so a random pack can give different items every
    /// time.
    /// </summary>
    public IReadOnlyList<ContentItem> DropContent() => _contentPackConfiguration.ShouldDropAll(Id)
        ? [.. _contentPackConfiguration.GetContentDrop(Id).Select(entry => ItemOf(entry.Drop, entry.Rarity))]
        : Draw();

    /// <summary>
    /// Items carry a clone and not the configuration's own content object.
    /// </summary>
    private static ContentItem ItemOf(ContentDropData drop, Rarity rarity) => new(drop.Content.Clone(), rarity);

    private List<ContentItem> Draw()
    {
        var items = new List<ContentItem>();
        // The count is rolled once, in the initializer, while the rarity is rolled anew on each
        // pass.
        for (var left = _contentPackConfiguration.GetDropCount(Id, _randomService); left > 0; left--)
        {
            var rarity = _contentPackConfiguration.GetDropRarity(Id, _randomService);
            // Contents that match an item already drawn are left out before the weighted pick, so
            // the weights compete only among the remaining drops of this rarity.
            var drop = _contentPackConfiguration.GetContentDrop(Id, rarity)
                .Where(candidate => !items.Exists(item => item.Content.IsMatch(candidate.Content)))
                .SelectWeightedRandom(candidate => candidate.Weight, _randomService)!;
            items.Add(ItemOf(drop, rarity));
        }

        return items;
    }
}
