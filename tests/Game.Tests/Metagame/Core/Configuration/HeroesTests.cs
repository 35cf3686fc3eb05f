using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class HeroesTests
{
    private static readonly Configured Provider = new(
        """
        {
          "CharacterSet": [
            { "Id": "Velkar", "Levels": [{ "Level": 5 }, { "Level": 1, "Stats": [{ "Name": "baseHealth", "Value": 100 }] }] },
            { "Id": "Valdric", "IsHidden": true }],
          "CharacterSkinSet": [{ "Id": "valdric_red", "CharacterId": "Valdric", "PromoCharacterIconId": "promo" }],
          "CharacterSkillSet": [
            { "Id": "Kick", "CharacterId": "Velkar", "Levels": [{ "Level": 1 }, { "Level": 2 }] },
            { "Id": "Blast", "CharacterId": "Velkar", "IsUltimate": true },
            { "Id": "Fly", "CharacterId": "Velkar", "IsHidden": true },
            { "Id": "Lost" }],
          "CharacterUnlockSequenceSet": {
            "DefaultSequenceId": "Main",
            "Items": [{ "Id": "Main", "Sequence": [{ "CharacterId": "Valdric", "CharacterPartsRequired": 20, "BoostPercent": 0.5 }] }]
          },
          "PromoCharacterSet": [{ "CampaignLevel": 6, "CharacterId": "Valdric", "OfferId": "Promo" }]
        }
        """);

    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Valdric = new("Valdric");

    [Fact]
    public void A_hidden_hero_is_left_out_but_keeps_its_skins()
    {
        var heroes = new CharacterConfiguration(Provider);

        Assert.Equal([Velkar], heroes.GetAllCharacters());
        Assert.False(heroes.IsExists(Valdric));
        Assert.Throws<ConfigurationException>(() => heroes.GetBaseDamage(Valdric));
        Assert.Equal(["valdric_red"], heroes.GetAllSkins(Valdric).Select(skin => (string)skin));
        Assert.Equal("promo", new CharacterSkinConfiguration(Provider).GetPromoCharacterGlowIconId(new("valdric_red")));
    }

    [Fact]
    public void Levels_are_found_by_number_in_any_order()
    {
        var heroes = new CharacterConfiguration(Provider);

        Assert.Equal(5, heroes.GetMaxLevel(Velkar));
        Assert.Equal(100, heroes.GetStats(Velkar, 1).Single().Value);
        Assert.Equal(
            "Can't find CharacterLevelConfig with level 3",
            Assert.Throws<ConfigurationException>(() => heroes.GetLevelUpPrice(Velkar, 3)).Message);
    }

    [Fact]
    public void Each_game_gets_an_unlock_sequence_of_its_own()
    {
        var unlocks = new CharacterUnlockConfiguration(Provider);
        var first = unlocks.GetDefaultUnlockSequence();
        first.Sequence[0].CharacterPartsRequired = 0;
        first.Sequence.Add(first.Sequence[0]);

        var item = unlocks.GetDefaultUnlockSequence().Sequence.Single();

        Assert.Equal((Valdric, 20, 0.5), (item.CharacterId, item.CharacterPartsRequired, item.BoostPercent));
        Assert.False(unlocks.TryGetUnlockSequence("unknown", out var unknown));
        Assert.Null(unknown);
    }

    [Fact]
    public void A_hero_is_promoted_at_one_level()
    {
        var promos = new PromoCharactersConfiguration(Provider);

        Assert.True(promos.HasOffer(6));
        Assert.False(promos.HasOffer(7));
        Assert.Equal(Valdric, promos.GetOfferCharacterId(6));
        Assert.Equal(6, promos.GetCampaignLevel(new("Promo")));
    }

    [Fact]
    public void Skills_are_listed_without_hidden_ones()
    {
        var skills = new CharacterSkillConfiguration(Provider);

        Assert.Equal(["Kick", "Blast"], skills.GetAllSkills(Velkar).Select(skill => (string)skill));
        Assert.Equal(["Blast"], skills.GetAllUltimates(Velkar).Select(skill => (string)skill));
        Assert.Equal(2, skills.GetMaxLevel(new("Kick")));
        Assert.False(skills.IsExists(new("Fly")));
        Assert.True(skills.TryGetCharacter(new("Kick"), out var owner));
        Assert.Equal(Velkar, owner);
        Assert.False(skills.TryGetCharacter(new("Fly"), out _));
        Assert.False(skills.TryGetCharacter(new("Lost"), out _));
    }
}
