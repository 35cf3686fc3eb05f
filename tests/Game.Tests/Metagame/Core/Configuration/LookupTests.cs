using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Features;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class LookupTests
{
    private static readonly GameConfig Config = Json.Read<GameConfig>(
        """
        {
          "CharacterSet": [{ "Id": "Velkar" }, { "Id": "Valdric", "IsHidden": true }],
          "CharacterSkillSet": [{ "Id": "Dash", "IsHidden": true }],
          "CharacterSkinSet": [], "CharacterSkinUnlockerSet": { "Items": [] },
          "GadgetSet": [], "GadgetSkillSet": [], "ContentPackSet": [], "FeatureUnlockSet": [], "InAppPurchaseSet": [],
          "ChestSet": [{ "Id": "Street" }, { "Id": "Golden" }, { "Id": "Golden" }],
          "WelcomeChestSet": [
            { "CampaignLevel": 1, "ChestId": "a" }, { "CampaignLevel": 3, "ChestId": "b" }, { "CampaignLevel": 7, "ChestId": "c" }
          ],
          "GoldenChestSet": [], "OneTimeOfferSet": [{ "CampaignLevel": 2, "OfferId": "x" }, { "CampaignLevel": 2, "OfferId": "y" }],
          "OfferSet": [], "ShopProductSet": [], "PromoCharacterSet": [],
          "EnemySet": [{ "Units": ["Thug", "Bandit"] }, { "Units": ["Boss"] }],
          "DistrictSet": [], "DistrictProgressionSet": []
        }
        """);

    public static readonly TheoryData<Func<GameConfig, object>, string> Missing = new()
    {
        { config => config.GetCharacterConfig(new("Tolvark")), "Can't find CharacterConfig with id Tolvark" },
        { config => config.GetCharacterConfig(new("Valdric")), "Can't find CharacterConfig with id Valdric" },
        { config => config.GetGadgetConfig(new("Drone")), "Can't find GadgetConfig with id Drone" },
        { config => config.GetContentPackConfig(new("Start")), "Can't find ContentPackConfig with id Start" },
        { config => config.GetFeatureUnlockConfig(FeatureName.Progression), "Can't find FeatureUnlockConfig for feature name Progression" },
        { config => config.GetChestConfig(new("Silver")), "Can't find ChestConfig with id Silver" },
        { config => config.GetWelcomeChestConfig(0), "Can't find WelcomeChestConfig for campaign level 0" },
        { config => config.GetGoldenChestConfig(9), "Can't find GoldenChestConfig for campaign level 9" },
        { config => config.GetEnemyConfig(new("Ghost")), "Can't find EnemyConfig for enemy with id Ghost" },
        { config => config.GetCharacterSkillConfig(new("Dash")), "Can't find CharacterSkillConfig with id Dash" },
        { config => config.GetGadgetSkillConfig(new("Shot")), "Can't find GadgetSkillConfig with id Shot" },
        { config => config.GetOfferConfig(new("Summer")), "Can't find OfferConfig with id Summer" },
        { config => config.GetShopProductConfig(new("Summer")), "Can't find ShopProductConfig with offer id Summer" },
        { config => config.GetInAppPurchaseConfig(new("gems")), "Can't find InAppPurchase with in-app purchase id gems" },
        { config => config.GetPromoCharacterConfig(4), "Can't find PromoCharacterConfig for campaign level 4" },
        { config => config.GetCharacterSkinConfig(new("gold")), "Can't find CharacterSkinConfig for character skin gold" },
        { config => config.GetCharacterSkinUnlockerConfig(new("gold")), "Can't find CharacterSkinUnlockerConfig for character skin gold" },
        { config => config.GetDistrictConfig(new("Harbour")), "Can't find DistrictConfig with id Harbour" },
        { config => config.GetDistrictProgressionConfig(new("Harbour")), "Can't find DistrictProgressionConfig for district Harbour" },
    };

    [Theory]
    [MemberData(nameof(Missing), DisableDiscoveryEnumeration = true)]
    public void What_is_missing_or_hidden_is_named(Func<GameConfig, object> lookup, string message) =>
        Assert.Equal(message, Assert.Throws<ConfigurationException>(() => lookup(Config)).Message);

    [Fact]
    public void Entries_are_found_by_id_by_unit_and_by_the_last_level_reached()
    {
        Assert.Equal("Velkar", Config.GetCharacterConfig(new("Velkar")).Id);
        Assert.Same(Config.EnemySet[0], Config.GetEnemyConfig(new("Bandit")));
        Assert.Equal("b", Config.GetWelcomeChestConfig(5).ChestId);
        Assert.Equal(["x", "y"], Config.GetOneTimeOfferConfigs(2).Select(offer => (string)offer.OfferId));
        Assert.Empty(Config.GetOneTimeOfferConfigs(3));
        Assert.Null(Config.TryGetCharacterSkillConfig(new("Dash")));
    }

    [Fact]
    public void An_entry_that_is_there_twice_is_an_error() =>
        Assert.Throws<InvalidOperationException>(() => Config.GetChestConfig(new("Golden")));

    [Fact]
    public void An_empty_id_is_refused_before_any_search() =>
        Assert.Equal("chestId", Assert.ThrowsAny<ArgumentException>(() => Config.GetChestConfig(new(""))).ParamName);
}
