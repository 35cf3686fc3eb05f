using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;

namespace Skyline.Tests.Metagame.Features;

public sealed class EconomyTests : IDisposable
{
    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Inventory _inventory;
    private readonly IResourceModel _resources;

    public EconomyTests()
    {
        _inventory = _stage.NewGame().Inventory;
        _resources = _stage.Get<IResourceModel>();
    }

    public static TheoryData<Func<int, IResource>> Kinds => new()
    {
        amount => new HeroToken(amount),
        amount => new AdToken(amount),
        amount => new CharacterShards(SampleGame.Ann, amount),
        amount => new CharacterParts(SampleGame.Ann, amount),
        amount => new ChestSet(new("Street"), amount),
    };

    private InternalStatsState Stats => _stage.Saved.InternalStats;

    public void Dispose() => _stage.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_resource_comes_and_goes_and_never_below_nothing(Func<int, IResource> resource)
    {
        _resources.AddResource(_inventory, resource(4));

        Assert.False(_resources.CanTakeResource(_inventory, resource(5)));
        Assert.Equal(
            "The resource can't be taken now",
            Assert.Throws<InvalidOperationException>(() => _resources.TakeResource(_inventory, resource(5))).Message);
        Assert.Equal(4, _resources.GetResourceAmount(_inventory, resource(99)));

        _resources.TakeResource(_inventory, resource(4));
        Assert.Equal(0, _resources.GetResourceAmount(_inventory, resource(99)));
        Assert.Equal((100, 0), (Stats.CumulativeIncome, Stats.CumulativeExpense));
    }

    [Fact]
    public void Cash_gained_and_spent_is_counted()
    {
        _stage.Get<IInventoryService>().AddCash(new Cash(50));
        _resources.TakeResource(_inventory, new Cash(30));

        Assert.Equal((120, 150, 30), (_inventory.Cash.Amount, Stats.CumulativeIncome, Stats.CumulativeExpense));
    }

    [Fact]
    public void A_price_is_paid_whole_or_not_at_all()
    {
        var price = SampleGame.Price(new Cash(70), new HeroToken(2));
        var prices = _stage.Get<IPriceModel>();
        _resources.AddResource(_inventory, new HeroToken(1));

        Assert.False(_stage.Get<IPriceService>().CanPay(price));
        Assert.Equal(
            "Can't pay provided price now",
            Assert.Throws<InvalidOperationException>(() => prices.PayPrice(_inventory, price)).Message);
        Assert.Equal((100, 1), (_inventory.Cash.Amount, _inventory.HeroTokens.Amount));

        _resources.AddResource(_inventory, new HeroToken(1));
        prices.PayPrice(_inventory, price);
        prices.PayPrice(_inventory, ResourcePrice.Zero);
        Assert.Equal((30, 0), (_inventory.Cash.Amount, _inventory.HeroTokens.Amount));
        Assert.Throws<NotImplementedException>(() => prices.CanPayPrice(_inventory, InAppPurchasePrice.Zero));
    }

    [Theory]
    [InlineData(SortOrder.Ascending, "- 100 200 300")]
    [InlineData(SortOrder.Descending, "300 200 100 -")]
    public void Prices_are_ordered_by_their_cash(SortOrder order, string expected)
    {
        ResourcePrice?[] prices =
            [SampleGame.Price(new Cash(300)), SampleGame.Price(new HeroToken(9), new Cash(100)), null, SampleGame.Price(new Cash(200))];

        Array.Sort(prices, PriceComparerFactory.Create(order));

        Assert.Equal(expected, string.Join(' ', prices.Select(price => price?.FindResource<Cash>()!.Amount.ToString() ?? "-")));
    }

    [Fact]
    public void The_counter_shows_spending_at_once_and_a_gain_when_it_is_told()
    {
        using var counter = new InventoryDecorator(_stage.Get<IInventoryService>());
        counter.Initialize();
        Assert.Equal(100, counter.Cash.Value);

        _resources.TakeResource(_inventory, new Cash(40));
        _resources.AddResource(_inventory, new Cash(500));
        Assert.Equal(60, counter.Cash.Value);

        counter.AddCash(200);
        Assert.Equal((260, 560), (counter.Cash.Value, _inventory.Cash.Amount));
        counter.Reset();
        Assert.Equal(560, counter.Cash.Value);
    }
}
