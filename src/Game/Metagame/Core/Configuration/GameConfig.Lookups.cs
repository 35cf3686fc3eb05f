using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration;

public sealed partial class GameConfig
{
    public CharacterConfig GetCharacterConfig(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        return CharacterSet.GetSingle(hero => !hero.IsHidden && hero.Id == characterId, "with id", characterId);
    }

    public GadgetConfig GetGadgetConfig(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));
        return GadgetSet.GetSingle(gadget => gadget.Id == gadgetId, "with id", gadgetId);
    }

    public ContentPackConfig GetContentPackConfig(ContentPackId contentPackId)
    {
        AssertUtils.NotEmpty(contentPackId, nameof(contentPackId));
        return ContentPackSet.GetSingle(pack => pack.Id == contentPackId, "with id", contentPackId);
    }

    public FeatureUnlockConfig GetFeatureUnlockConfig(FeatureName featureName) =>
        FeatureUnlockSet.GetSingle(unlock => unlock.FeatureName == featureName, "for feature name", featureName);

    public ChestConfig GetChestConfig(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId, nameof(chestId));
        return ChestSet.GetSingle(chest => chest.Id == chestId, "with id", chestId);
    }

    public WelcomeChestConfig GetWelcomeChestConfig(int campaignLevel) =>
        WelcomeChestSet.GetLast(chest => chest.CampaignLevel <= campaignLevel, "for campaign level", campaignLevel);

    public IReadOnlyList<OneTimeOfferConfig> GetOneTimeOfferConfigs(int campaignLevel) =>
        [.. OneTimeOfferSet.Where(offer => offer.CampaignLevel == campaignLevel)];

    public IReadOnlyList<TrySkillConfig> GetTrySkillConfigs(int campaignLevel) =>
        [.. TrySkillSet.Where(skill => skill.CampaignLevel == campaignLevel)];

    public EnemyConfig GetEnemyConfig(UnitId enemyId)
    {
        AssertUtils.NotEmpty(enemyId, nameof(enemyId));
        return EnemySet.GetSingle(table => table.Units.Contains(enemyId), "for enemy with id", enemyId);
    }

    public CharacterSkillConfig? TryGetCharacterSkillConfig(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        return CharacterSkillSet.SingleOrDefault(skill => !skill.IsHidden && skill.Id == skillId);
    }

    public CharacterSkillConfig GetCharacterSkillConfig(SkillId skillId) =>
        TryGetCharacterSkillConfig(skillId) ?? throw CatalogueSearch.NotFound<CharacterSkillConfig>("with id", skillId);

    public GadgetSkillConfig? TryGetGadgetSkillConfig(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        return GadgetSkillSet.SingleOrDefault(skill => !skill.IsHidden && skill.Id == skillId);
    }

    public GadgetSkillConfig GetGadgetSkillConfig(SkillId skillId) =>
        TryGetGadgetSkillConfig(skillId) ?? throw CatalogueSearch.NotFound<GadgetSkillConfig>("with id", skillId);

    public OfferConfig GetOfferConfig(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId, nameof(offerId));
        return OfferSet.GetSingle(offer => offer.Id == offerId, "with id", offerId);
    }

    public ShopProductConfig GetShopProductConfig(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId, nameof(offerId));
        return ShopProductSet.GetSingle(product => product.OfferId == offerId, "with offer id", offerId);
    }

    public GoldenChestConfig GetGoldenChestConfig(int campaignLevel) =>
        GoldenChestSet.GetLast(chest => chest.CampaignLevel <= campaignLevel, "for campaign level", campaignLevel);

    public InAppPurchase GetInAppPurchaseConfig(InAppPurchaseId inAppPurchaseId) =>
        InAppPurchaseSet.GetSingle(purchase => purchase.Id == inAppPurchaseId, "with in-app purchase id", inAppPurchaseId);

    public PromoCharacterConfig GetPromoCharacterConfig(int campaignLevel) =>
        PromoCharacterSet.GetSingle(promo => promo.CampaignLevel == campaignLevel, "for campaign level", campaignLevel);

    public CharacterSkinConfig GetCharacterSkinConfig(CharacterSkinId characterSkinId) =>
        CharacterSkinSet.GetSingle(skin => skin.Id == characterSkinId, "for character skin", characterSkinId);

    public ICharacterSkinUnlockerConfig GetCharacterSkinUnlockerConfig(CharacterSkinId characterSkinId) =>
        CharacterSkinUnlockerSet.Items.SingleOrDefault(unlocker => unlocker.CharacterSkinId == characterSkinId)
        ?? throw CatalogueSearch.NotFound<CharacterSkinUnlockerConfig>("for character skin", characterSkinId);

    public DistrictConfig GetDistrictConfig(DistrictId districtId) =>
        DistrictSet.GetSingle(district => district.Id == districtId, "with id", districtId);

    public DistrictProgressionConfig GetDistrictProgressionConfig(DistrictId districtId) =>
        DistrictProgressionSet.GetSingle(progression => progression.DistrictId == districtId, "for district", districtId);
}
