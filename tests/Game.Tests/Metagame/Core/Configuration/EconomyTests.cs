using System.Globalization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class EconomyTests
{
    private static readonly IRandomService Random = RandomServiceProvider.Create(7);

    [Fact]
    public void A_pack_draws_by_weight_and_lists_its_contents_with_their_rarity()
    {
        const string cash = """{ "$type": "ResourceContent", "Resource": { "$type": "Cash", "Amount": 5 } }""";
        var packs = new ContentPackConfiguration(new Configured(
            $$"""
            {
              "ContentPackSet": [{
                "Id": "Case",
                "DropCountSet": [{ "Count": 1, "Weight": 0 }, { "Count": 4, "Weight": 5 }],
                "DropRaritySet": [{ "Rarity": 4, "Weight": 1 }],
                "DropSet": [
                  { "Rarity": 1, "ContentDrop": [{ "Weight": 1, "Content": {{cash}} }, { "Weight": 2, "Content": {{cash}} }] },
                  { "Rarity": 4, "ContentDrop": [{ "Weight": 3, "Content": {{cash}} }] }]
              }]
            }
            """));
        var pack = new ContentPackId("Case");

        Assert.Equal(4, packs.GetDropCount(pack, Random));
        Assert.Equal(Rarity.Rare, packs.GetDropRarity(pack, Random));
        Assert.Equal(
            [(1, Rarity.Common), (2, Rarity.Common), (3, Rarity.Rare)],
            packs.GetContentDrop(pack).Select(drop => (drop.Drop.Weight, drop.Rarity)));
        Assert.Equal(
            "Can't find ContentPackDropConfig with rarity Epic",
            Assert.Throws<ConfigurationException>(() => packs.GetContentDrop(pack, Rarity.Epic)).Message);
    }

    [Theory]
    [InlineData(100, 0.5f, 1, 100)]
    [InlineData(100, 0.5f, 2, 150)]
    [InlineData(100, 0.5f, 3, 180)]
    [InlineData(100, 0.5f, 10, 270)]
    [InlineData(100, 0.3f, 3, 150)]
    [InlineData(25, 0f, 9, 30)]
    public void The_reward_grows_each_time_the_level_doubles(int revenue, float multiplier, int level, int cash) =>
        Assert.Equal(cash, Cash(Rewards(revenue, multiplier).GetRegularReward(level)));

    [Theory]
    [InlineData(false, 50, new[] { 200, 400, 600 }, Rarity.Common)]
    [InlineData(false, 49, new[] { 100, 200, 300 }, Rarity.Common)]
    [InlineData(true, 0, new[] { 200, 600 }, Rarity.Rare)]
    public void The_cases_of_a_level_hold_each_amount_once(bool isBoss, int caseRevenue, int[] amounts, Rarity rarity)
    {
        var cases = Rewards(100, 0, caseRevenue).GetCasesReward(1, isBoss, Random);

        Assert.Equal(amounts, cases.Select(Cash).Order());
        Assert.All(cases, item => Assert.Equal(rarity, item.Rarity));
    }

    [Fact]
    public void Daily_rewards_are_copies()
    {
        var daily = new DailyRewardsConfiguration(new Configured(
            """
            {
              "DailyRewards": {
                "RefreshTimerAtUtc": "03:00:00",
                "RewardSets": [
                  { "Id": "Week", "Rewards": [{ "Content": { "$type": "ResourceContent", "Resource": { "$type": "Cash", "Amount": 5 } } }] }
                ]
              }
            }
            """));

        var id = daily.GetRewardSetId(Random);

        Assert.Equal(TimeSpan.FromHours(3), daily.TimerRefreshTimestamp);
        Assert.Equal(5, Cash(daily.GetRewards(id).Single()));
        Assert.NotSame(daily.GetRewards(id)[0].Content, daily.GetRewards(id)[0].Content);
        Assert.Equal(
            "Can't find DailyRewardSetConfig with id Month",
            Assert.Throws<ConfigurationException>(() => daily.GetRewards("Month")).Message);
    }

    [Theory]
    [InlineData(-5f, "small")]
    [InlineData(99.5f, "small")]
    [InlineData(100f, "medium")]
    [InlineData(50000f, "large")]
    public void Cash_gets_the_icon_of_the_last_amount_it_reaches(float amount, string icon)
    {
        var icons = new CashIconConfiguration(new Configured(
            """
            { "CashIconSet": [
              { "MinAmount": 0, "IconId": "small" }, { "MinAmount": 100, "IconId": "medium" }, { "MinAmount": 1000, "IconId": "large" }
            ] }
            """));

        Assert.Equal(icon, icons.GetCashIcon(amount));
    }

    [Fact]
    public void The_first_offer_that_sells_a_store_product_is_found()
    {
        var offers = new OfferConfiguration(new Configured(
            """
            {
              "InAppPurchaseSet": [{ "Id": "gems", "storeBId": "b.gems" }, { "Id": "gold", "storeBId": "b.gold" }],
              "OfferSet": [
                { "Id": "Free", "Price": { "$type": "ResourcePrice", "Resources": [] } },
                { "Id": "Summer", "Price": { "$type": "InAppPurchasePrice", "PurchaseId": "gems" } },
                { "Id": "Winter", "Price": { "$type": "InAppPurchasePrice", "PurchaseId": "gems" } }]
            }
            """));

        Assert.Equal("Summer", offers.FindByInAppProductId(new("b.gems")));
        Assert.Null(offers.FindByInAppProductId(new("b.gold")));
        Assert.Null(offers.FindByInAppProductId(new("b.unknown")));
    }

    private static int Cash(ContentItem item) => ((ResourceContent)item.Content).Resource.Amount;

    private static DynamicRewardConfiguration Rewards(int revenue, float multiplier, int caseRevenue = 0) => new(new Configured(
        string.Create(
            CultureInfo.InvariantCulture,
            $$"""
            {
              "DynamicReward": {
                "BaseRevenue": {{revenue}}, "BaseRevenueMultiplier": {{multiplier}},
                "CaseBaseRevenue": {{caseRevenue}}, "BossCaseBaseRevenue": 50,
                "BaseCaseDropChance": [5, 3, 1], "BossCaseDropChance": [1, 1]
              }
            }
            """)));
}
