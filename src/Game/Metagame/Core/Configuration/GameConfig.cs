/*
 * Gathers the metagame's settings in one root object with a property for each section, from
 * economy and advertising to heroes and missions. Views such as CharacterConfiguration and
 * CampaignConfiguration pick a section, or call a lookup on this class such as GetCharacterConfig,
 * and turn the data into answers for the game. Sections refer to one another by id, for instance a
 * skin to its hero, so an id renamed in one section must be renamed in the others too. Sections
 * are mutable and some are handed out uncopied, so a change at run time reaches later readers of
 * the same document.
 */
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>Every tunable of the metagame in one document, which ships with the game and which a remote patch may change.</summary>
/// <remarks>Only the typed views read it; all sections have to be there.</remarks>
public sealed partial class GameConfig
{
    public required string Version { get; set; }

    public required GameSettingsConfig GameSettings { get; set; }

    public required GameFeaturesConfig GameFeatures { get; set; }

    public required HangWatchdogConfig HangWatchdog { get; set; }

    public required QualitySettingsConfig QualitySettings { get; set; }

    public required AdConfig Ad { get; set; }

    /// <summary>What a new game starts with.</summary>
    public required ContentPackId StartGameContentPackId { get; set; }

    public required StarterPackOfferConfig StarterPackOffer { get; set; }

    public required ShopAdsConfig ShopAdsConfig { get; set; }

    public required AnalyticsConfig Analytics { get; set; }

    /// <summary>
    /// Boss and regular levels have separate chest and case sets in here, and the caller's
    /// isBossLevel flag picks between them.
    /// </summary>
    public required CampaignConfig Campaign { get; set; }

    public required OneTimeOfferSetConfig OneTimeOfferSet { get; set; }

    public required TrySkillSetConfig TrySkillSet { get; set; }

    public required DailyRewardsConfig DailyRewards { get; set; }

    /// <summary>
    /// Replaces the case sets of Campaign as the source of case rewards while the dynamic cases
    /// feature is enabled.
    /// </summary>
    public required DynamicRewardConfig DynamicReward { get; set; }

    public required InAppPurchaseSetConfig InAppPurchaseSet { get; set; }

    /// <summary>
    /// Includes hidden heroes, so code that lists heroes from here has to filter on IsHidden
    /// itself.
    /// </summary>
    public required CharacterSetConfig CharacterSet { get; set; }

    public required GadgetSetConfig GadgetSet { get; set; }

    public required ContentPackSetConfig ContentPackSet { get; set; }

    public required ChestSetConfig ChestSet { get; set; }

    public required WelcomeChestSetConfig WelcomeChestSet { get; set; }

    public required GoldenChestSetConfig GoldenChestSet { get; set; }

    public required OfferSetConfig OfferSet { get; set; }

    public required ShopProductSetConfig ShopProductSet { get; set; }

    public required EnemySetConfig EnemySet { get; set; }

    public required CharacterSkillSetConfig CharacterSkillSet { get; set; }

    public required GadgetSkillSetConfig GadgetSkillSet { get; set; }

    public required RateUsConfig RateUs { get; set; }

    /// <summary>
    /// The default sequence id in here must match one of its items, or a request for the default
    /// sequence throws ConfigurationException.
    /// </summary>
    public required CharacterUnlockSequenceSetConfig CharacterUnlockSequenceSet { get; set; }

    /// <summary>
    /// Campaign levels and offer ids must both be unique here, because lookups by either expect a
    /// single entry.
    /// </summary>
    public required PromoCharacterSetConfig PromoCharacterSet { get; set; }

    public required SquadConfig SquadConfig { get; set; }

    public required LootBoxesConfig LootBoxesConfig { get; set; }

    public required HeroSenseConfig HeroSenseConfig { get; set; }

    public required EncounterMissionConfig EncounterMissionConfig { get; set; }

    public required SideMissionMetaConfig SideMissionMetaConfig { get; set; }

    public required PersistentHealthConfig PersistentHealthConfig { get; set; }

    /// <summary>
    /// A skin names its hero by CharacterId; the hero's entry lists only its default skin, so a
    /// hero's skins are found by filtering this set.
    /// </summary>
    public required CharacterSkinSetConfig CharacterSkinSet { get; set; }

    public required CharacterSkinUnlockerSetConfig CharacterSkinUnlockerSet { get; set; }

    public required TokenTransferConfig TokenTransferConfig { get; set; }

    /// <summary>
    /// Can change during a run: CarChaseMissionConfiguration has setters that write straight into
    /// this section.
    /// </summary>
    public required CarChaseMissionConfig CarChaseMissionConfig { get; set; }

    public required CashIconSetConfig CashIconSet { get; set; }

    public required FeatureUnlockSetConfig FeatureUnlockSet { get; set; }

    public required ProgressionCounterSetConfig ProgressionCounterSet { get; set; }

    public required DistrictSetConfig DistrictSet { get; set; }

    public required DistrictProgressionSetConfig DistrictProgressionSet { get; set; }

    public required SkillScreenAdsConfig SkillScreenAds { get; set; }

    public required InstantMoneyConfig InstantMoney { get; set; }
}
