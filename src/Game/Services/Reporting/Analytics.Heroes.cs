using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Reporting;

// The events of heroes and of what they earn.
public sealed partial class Analytics
{
    /// <summary>Where a skill was obtained; the X3 screens offer a choice of three.</summary>
    public enum SkillPurchaseScreenType
    {
        X3 = 0,
        X3_Encounter = 1,
        X3_SideMission = 2,
        Heroes = 3,
        Progression = 4,
    }

    public static void SkillUnlocked(
        CharacterId characterId, SkillId skillId, int totalCount, SkillPurchaseScreenType screenType, string? otherSkillOnX3Screen,
        bool isPaidByAd)
    {
        var isChoice = screenType is not (SkillPurchaseScreenType.Heroes or SkillPurchaseScreenType.Progression);
        Product(
            AnalyticEvent.SkillUnlocked, ("Hero", characterId), ("Skill", skillId), ("OpenedSkillsAmount", totalCount),
            ("Screen", screenType), ("PaidByAd", isPaidByAd), isChoice ? ("OtherSkillOnX3Screen", otherSkillOnX3Screen) : null);
    }

    public static void HeroUnlocked(CharacterId characterId) => Product(
        AnalyticEvent.HeroUnlocked, ("Hero", characterId),
        ("UnlockedHeroesAmount", Instance?.BaseAnalyticProvider.CharacterProvider?.GetOwned().Count ?? 0));

    public static void HeroesScreenOpened() => Product(AnalyticEvent.HeroesScreenOpened);

    public static void SkinAvailable(CharacterId characterId, CharacterSkinId skinId) =>
        Product(AnalyticEvent.SkinAvailable, ("HeroName", characterId), ("SkinId", skinId));

    public static void SkinScreenOpened(CharacterId characterId) => Product(AnalyticEvent.SkinScreenOpened, ("HeroName", characterId));

    public static void SkinUnlocked(
        CharacterId characterId, CharacterSkinId skinId, string priceType, string? goalName, int? goalCurrent, int? goalTarget) => Product(
        AnalyticEvent.SkinUnlocked, ("HeroName", characterId), ("SkinId", skinId), ("PriceType", priceType),
        IfGiven("Goal", goalName), IfGiven("Reached", goalCurrent), IfGiven("Needed", goalTarget));

    public static void SkinChangedEvent(CharacterId characterId, CharacterSkinId skinId) =>
        Product(AnalyticEvent.SkinChanged, ("HeroName", characterId), ("SkinId", skinId));

    public static void SkinScreenTappedEvent(CharacterId characterId, CharacterSkinId skinId) =>
        Product(AnalyticEvent.SkinScreenTapped, ("HeroName", characterId), ("SkinId", skinId));

    public static void GadgetScreenOpened(CharacterId character) => Product(AnalyticEvent.GadgetScreenOpened, ("HeroName", character));

    public static void GadgetEquipped(CharacterId character, string gadgetName) =>
        Product(AnalyticEvent.GadgetEquipped, ("HeroName", character), ("GadgetName", gadgetName));

    public static void GadgetUpgradeScreenOpened(CharacterId character, string gadgetName) =>
        Product(AnalyticEvent.GadgetUpgradeScreenOpened, ("HeroName", character), ("GadgetName", gadgetName));

    public static void GadgetUpgraded(
        CharacterId character, string gadgetName, string gadgetUpgradeName, int gadgetUpgradeAmount) => Product(
        AnalyticEvent.GadgetUpgraded, ("HeroName", character), ("GadgetName", gadgetName), ("GadgetUpgradeName", gadgetUpgradeName),
        ("OpenedGadgetUpgradeAmount", gadgetUpgradeAmount));

    public static void ProgressionScreenOpened(string name, string wayName) =>
        Product(AnalyticEvent.ProgressionScreenOpened, ("ProgressionName", name), ("OpenedFrom", wayName));

    public static void ProgressionLevelAchieved(string name, int level) =>
        Product(AnalyticEvent.ProgressionLevelAchieved, ("ProgressionName", name), ("ProgressionLevel", level));

    public static void ProgressionRewardClaimed(string name, int level, string reward) =>
        Product(AnalyticEvent.ProgressionRewardClaimed, ("ProgressionName", name), ("RewardTakenLevel", level), ("Reward", reward));

    public static void ProgressionUnlockedScreenOpened(string progressionName) =>
        Product("ProgressionUnlockedScreenOpened", ("ProgressionName", progressionName));
}
