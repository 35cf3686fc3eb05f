/*
 * Pins down how contents are matched, copied and taken out of a chest result. Matching decides
 * whether two contents are the same thing regardless of level or amount, and cloning must keep
 * that match while cutting the tie to the source.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Tests.Metagame.Core;

public class ContentTests
{
    private static readonly CharacterId Hero = new("Velkar");
    private static readonly SkillId Skill = new("WebShot");

    /// <summary>
    /// Level and amount are ignored, so levels 1 and 5 of one hero match. A permanent and a
    /// temporary content with the same id do not, nor do two resources of different classes.
    /// </summary>
    public static readonly TheoryData<IContent, IContent, bool> Pairs = new()
    {
        { new CharacterContent(Hero, 1), new CharacterContent(Hero, 5), true },
        { new CharacterContent(Hero, 1), new TemporaryCharacterContent(Hero, 1), false },
        { new SkillContent(Skill, 1), new SkillContent(new SkillId("Dash"), 1), false },
        { new SkillContent(Skill, 1), new TemporarySkillContent(Skill, 1), false },
        { new ResourceContent(new Cash(10)), new ResourceContent(new Cash(99)), true },
        { new ResourceContent(new Cash(10)), new ResourceContent(new HeroToken(10)), false },
        { new CharacterRandomSkillContent(), new CharacterRandomSkillContent(), true },
    };

    [Theory]
    [MemberData(nameof(Pairs), DisableDiscoveryEnumeration = true)]
    public void Contents_match_by_kind_and_key(IContent one, IContent other, bool expected)
    {
        Assert.Equal(expected, one.IsMatch(other));
        Assert.True(one.IsMatch(one.Clone()));
    }

    [Fact]
    public void A_copied_item_is_independent_and_keeps_its_cover()
    {
        var item = new ContentItem(new ResourceContent(new Cash(10)), Rarity.Rare);

        // The clone has to reach down to the resource: adding 5 to the copy's Cash must leave the
        // source at 10.
        var copy = item.Clone();
        ((Cash)((ResourceContent)copy.Content).Resource).Add(new Cash(5));

        Assert.Equal(10, ((ResourceContent)item.Content).Resource.Amount);
        Assert.Equal((Rarity.Rare, true), (copy.Rarity, copy.IsHide));
    }

    [Fact]
    public void A_copied_gadget_is_not_equipped_at_once()
    {
        // The flag is deliberately set, since cloning is expected to drop it rather than carry it
        // over.
        var gadget = new GadgetContent(new GadgetId("Shot")) { EquipImmediately = true };

        Assert.False(((GadgetContent)gadget.Clone()).EquipImmediately);
    }

    [Fact]
    public void Dropped_items_are_taken_one_by_one_or_all_at_once()
    {
        // ToArray fixes the three items; a lazy query would make new ones with new ids at each
        // enumeration.
        var items = Enumerable.Range(0, 3)
            .Select(_ => new ChestDropItem(Guid.NewGuid(), new ContentItem(new CharacterRandomSkillContent(), Rarity.Common)))
            .ToArray();
        var result = new ChestDropResult(new ChestId("Golden"), items);

        // An unknown id yields null and removes nothing. A found item leaves the result, and the
        // rest keep their order.
        Assert.Null(result.TakeDropItem(Guid.NewGuid()));
        Assert.Same(items[1], result.TakeDropItem(items[1].Id));
        Assert.Equal([items[0], items[2]], result.TakeAllDropItems());
        Assert.True(result.IsEmpty);
        Assert.Empty(result.TakeAllDropItems());
    }
}
