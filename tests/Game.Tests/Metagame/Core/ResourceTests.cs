using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Tests.Metagame.Core;

public class ResourceTests
{
    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Quillon = new("Quillon");

    [Fact]
    public void Observers_hear_the_current_amount_and_then_each_change()
    {
        var cash = new Cash(10);
        var heard = new List<int>();
        using var subscription = cash.Subscribe(heard.Add);

        cash.Subtract(new Cash(25));
        cash.Add(new Cash(0));

        Assert.Equal([10, -15], heard);
    }

    [Fact]
    public void Adding_makes_a_new_resource_of_the_first_ones_kind_and_key()
    {
        var first = new CharacterShards(Velkar, 2);

        var sum = Assert.IsType<CharacterShards>(Resource.Add(first, new CharacterShards(Velkar, 3)));

        Assert.Equal((5, Velkar, 2), (sum.Amount, sum.CharacterId, first.Amount));
    }

    [Fact]
    public void Different_kinds_or_keys_never_mix()
    {
        var shards = new CharacterShards(Velkar, 1);

        Assert.Equal("Only matchable resources can be added.", Error(() => Resource.Add(new Cash(5), new HeroToken(5))));
        Assert.Equal("Only matchable resources can be subtracted.", Error(() => shards.Subtract(new CharacterShards(Quillon, 1))));
        Assert.Equal("Only matchable resources can be compared.", Error(() => shards.Compare(new CharacterShards(Quillon, 1))));
        Assert.False(shards.IsMatch(new CharacterParts(Velkar, 1)));
        Assert.Equal(1, shards.Amount);
    }

    [Fact]
    public void Currencies_are_equal_by_amount_and_keyed_resources_by_reference()
    {
        Cash? missing = null;

        Assert.True(new Cash(3) == new Cash(3));
        Assert.True(new Cash(3) != missing);
        Assert.True(missing == null);
        Assert.True(new Cash(3) < new Cash(4));
        Assert.Equal("b", Assert.ThrowsAny<ArgumentNullException>(() => new Cash(3) < missing!).ParamName);
        Assert.False(new CharacterShards(Velkar, 1).Equals(new CharacterShards(Velkar, 1)));
        Assert.Equal(0, new CharacterShards(Velkar, 1).Compare(new CharacterShards(Velkar, 1)));
    }

    [Fact]
    public void A_keyed_resource_needs_its_key()
    {
        Assert.Equal("characterId", Assert.ThrowsAny<ArgumentException>(() => new CharacterParts(new CharacterId(), 1)).ParamName);
        Assert.Equal("chestId", Assert.ThrowsAny<ArgumentNullException>(() => new ChestSet(null!, 1)).ParamName);
        Assert.Equal("GoldenChestSet", new ChestSet(new ChestId("Golden"), 1).ToString());
    }

    [Fact]
    public void A_price_is_zero_only_when_it_lists_nothing()
    {
        var price = new ResourcePrice([new HeroToken(3), new Cash(0)]);

        Assert.False(price.IsZero);
        Assert.Same(price.Resources[1], price.FindResource<Cash>());
        Assert.Null(price.FindResource<AdToken>());
        Assert.True(ResourcePrice.Zero.IsZero);
        Assert.True(InAppPurchasePrice.Zero.IsZero);
    }

    private static string Error(Action action) => Assert.Throws<ArgumentException>(action).Message;
}
