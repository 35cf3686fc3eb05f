using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Tests.Metagame.Core;

public class SummingTests
{
    [Fact]
    public void Each_kind_of_resource_is_listed_once_at_its_last_place()
    {
        IResource[] own = [new Cash(10), new AdToken(5)];
        var sum = ResourceUtils.AppendResources(own, [new Cash(3)]);

        Assert.Equal([(typeof(AdToken), 5), (typeof(Cash), 13)], sum.Select(static r => (r.GetType(), r.Amount)));
        Assert.Equal(10, own[0].Amount);
    }

    [Fact]
    public void Rewards_keep_the_look_of_the_first_of_their_kind()
    {
        var sum = ContentUtils.AppendItemsByContentType([
            new ContentItem(new ResourceContent(new Cash(10)), Rarity.Epic, hideByDefault: false),
            new ContentItem(new ResourceContent(new Cash(5)), Rarity.Common),
            new ContentItem(new CharacterRandomSkillContent(), Rarity.Common),
        ]);

        Assert.IsType<CharacterRandomSkillContent>(sum[0].Content);
        Assert.Equal(15, Assert.IsType<ResourceContent>(sum[1].Content).Resource.Amount);
        Assert.Equal((2, Rarity.Epic, false), (sum.Count, sum[1].Rarity, sum[1].IsHide));
        Assert.Empty(ContentUtils.AppendItemsByContentType(null));
    }
}
