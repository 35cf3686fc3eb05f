using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Chests;
using Skyline.Metagame.Features.Daily;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Tests.Metagame.Features;

public sealed class ShopTests : IDisposable
{
    private static readonly OfferId StarterPack = new("StarterPack");
    private static readonly ChestId Street = new("Street");

    private readonly MetagameFixture _stage = MetagameFixture.Shipped();
    private readonly Game _game;

    public ShopTests() => _game = _stage.NewGame();

    private Inventory Inventory => _game.Inventory;

    private GameConfig Config => _stage.Get<IGameConfigProvider>().Get();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void What_a_chest_drops_waits_until_it_is_taken()
    {
        var chests = _stage.Get<IChestService>();
        Assert.Equal("Can't open chest now", Assert.Throws<InvalidOperationException>(() => chests.Open(Street)).Message);
        _stage.Get<IWelcomeChestService>().AddWelcomeChest();
        _stage.Get<IWelcomeChestService>().AddWelcomeChest();
        _stage.Get<IWelcomeChestService>().SetWelcomeChestShown();

        var first = chests.Open(Street).DropItems.ToArray();
        chests.Open(Street);
        var before = Amounts();

        Assert.Equal(
            (2, 0, true), (chests.GetNotConsumedDropItems().Count, Inventory.GetChests(Street).Amount, _game.State.IsWelcomeChestShown));
        Assert.Same(first[0], chests.ConsumeDropItem(Street, first[0].Id));
        Assert.NotEqual(before, Amounts());
        Assert.StartsWith(
            "Can't take chest drop item",
            Assert.Throws<InvalidOperationException>(() => chests.ConsumeDropItem(Street, first[0].Id)).Message);

        while (chests.HasNotConsumedDropItems())
        {
            Assert.NotEmpty(chests.ConsumeAllDropItems(Street));
        }

        Assert.Empty(chests.ConsumeAllDropItems(Street));
    }

    [Theory]
    [InlineData(9, 3)]
    [InlineData(10, 5)]
    public void The_golden_chest_costs_more_later(int campaignLevel, int tokens)
    {
        _game.State.CampaignProgress.CurrentLevel = campaignLevel;
        var golden = _stage.Get<IGoldenChestService>();
        Inventory.HeroTokens.Add(new HeroToken(tokens - 1));
        Assert.False(golden.CanClaimReward());

        Inventory.HeroTokens.Add(new HeroToken(1));
        golden.ClaimReward();

        Assert.Equal((0, 1), (Inventory.HeroTokens.Amount, Inventory.GetChests(new("Golden")).Amount));
    }

    [Fact]
    public void The_starter_pack_is_offered_once_for_a_while_from_its_level_on()
    {
        var starterPack = _stage.Get<IStarterPackOfferService>();
        starterPack.TryActivate();
        Assert.False(starterPack.IsAvailable());

        _game.State.CampaignProgress.CurrentLevel = Config.StarterPackOffer.AvailableOnLevel;
        starterPack.TryActivate();
        _stage.Time.Advance(TimeSpan.FromHours(Config.StarterPackOffer.AvailableDurationHours - 1));
        starterPack.TryActivate();
        Assert.Equal((true, TimeSpan.FromHours(1)), (starterPack.IsAvailable(), starterPack.Get().RemainingTime));

        var offers = _stage.Get<IOfferService>();
        Assert.False(offers.CanBuy(StarterPack));
        Inventory.HeroTokens.Add(new HeroToken(9));
        var velkar = _stage.Get<ICharacterProvider>().Get(new("Velkar"));
        var skills = velkar.Skills.Count;
        offers.Buy(StarterPack);
        Assert.Equal((1, skills + 1, false), (Inventory.HeroTokens.Amount, velkar.Skills.Count, starterPack.IsAvailable()));

        _stage.Time.Advance(TimeSpan.FromHours(2));
        starterPack.TryActivate();
        Assert.True(starterPack.Get().IsExpired);
    }

    [Fact]
    public void Nobody_pays_for_what_cannot_be_granted()
    {
        _game.State.CampaignProgress.CurrentLevel = Config.StarterPackOffer.AvailableOnLevel;
        _stage.Get<IStarterPackOfferService>().TryActivate();
        Inventory.HeroTokens.Add(new HeroToken(9));
        var drop = Config.ContentPackSet.First(pack => pack.Id == "StarterPack").DropSet[0].ContentDrop;
        drop.Clear();
        drop.Add(new(1, new CharacterRandomSkillContent()));
        LearnAllSkills();

        Assert.Throws<InvalidOperationException>(() => _stage.Get<IOfferService>().Buy(StarterPack));

        Assert.Equal(9, Inventory.HeroTokens.Amount);
        Assert.True(_stage.Get<IStarterPackOfferService>().IsAvailable());
    }

    [Fact]
    public void A_drop_or_daily_reward_that_cannot_be_granted_is_not_lost()
    {
        LearnAllSkills();
        var faulty = new ContentItem(new CharacterRandomSkillContent(), default);
        var (chests, daily) = (_stage.Get<IChestService>(), _stage.Get<IDailyRewardsService>());
        var drop = new ChestDropItem(Guid.NewGuid(), faulty);
        _game.NotConsumedContent.AddChestDropResult(new ChestDropResult(Street, [drop]));
        daily.Refresh();
        Config.DailyRewards.GetDailyRewardSetConfig(daily.Get().RewardSetId!).Rewards.Insert(0, faulty);

        Assert.Throws<InvalidOperationException>(() => chests.ConsumeAllDropItems(Street));
        Assert.Throws<InvalidOperationException>(daily.ClaimReward);

        Assert.True(chests.CanConsumeDropItem(Street, drop.Id));
        Assert.Equal(0, daily.Get().ClaimedCount);
    }

    [Fact]
    public void An_offer_that_always_stands_can_be_taken_again_and_again()
    {
        var offers = _stage.Get<IOfferService>();
        for (var i = 0; i < 3; i++)
        {
            offers.Buy(new("CashCase"));
        }

        var log = _game.State.OfferSet.AcceptLog[new("CashCase")];
        Assert.Equal((3, _stage.Time.UtcNow, 1050), (log.Count, log.LastTimestamp, Inventory.Cash.Amount));
        Assert.Empty(_game.State.OfferSet.Offers);
        Assert.Equal(
            "Can't find offer with id StarterPack", Assert.Throws<InvalidOperationException>(() => offers.Buy(StarterPack)).Message);
    }

    [Fact]
    public void Daily_rewards_come_in_order_until_the_next_day_brings_new_ones()
    {
        var daily = _stage.Get<IDailyRewardsService>();
        Config.DailyRewards.RewardSets.Single().Rewards =
            [.. new IResource[] { new Cash(100), new HeroToken(1), new Cash(200) }.Select(
                static resource => new ContentItem(new ResourceContent(resource), Rarity.Common))];
        daily.Refresh();
        Assert.Equal(TimeSpan.FromHours(16), daily.Get().RefreshTimer.RemainingTime);

        daily.ClaimReward();
        daily.ClaimReward();
        Assert.Equal((400, 1), (Inventory.Cash.Amount, Inventory.HeroTokens.Amount));

        _stage.Time.Advance(TimeSpan.FromHours(16));
        Assert.Equal("Can't claim reward now", Assert.Throws<InvalidOperationException>(daily.ClaimReward).Message);
        daily.Refresh();
        Assert.Equal((TimeSpan.FromDays(1), 0), (daily.Get().RefreshTimer.RemainingTime, daily.Get().ClaimedCount));
        for (var reward = 0; reward < 3; reward++)
        {
            daily.ClaimReward();
        }

        Assert.False(daily.CanClaimReward());
    }

    /// <summary>After this a random skill can no longer be granted.</summary>
    private void LearnAllSkills()
    {
        var skills = _stage.Get<ICharacterSkillService>();
        while (skills.GetUnlockedSkills(new("Velkar")).FirstOrDefault(static skill => !skill.IsObtained) is { } missing)
        {
            skills.ObtainForFree(missing.Id);
        }
    }

    private string Amounts() => $"{Inventory.Cash.Amount} {Inventory.HeroTokens.Amount}";
}
