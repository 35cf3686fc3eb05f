using Skyline.App.Migration;
using Skyline.App.Storage;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Chests;
using Skyline.Metagame.Features.Daily;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Districts.Counters;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Goals;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Metagame.Features.Upgrades;
using Skyline.Services.Badges;
using Skyline.Services.Reporting;

namespace Skyline.App.Installers;

/// <summary>Binds the saved game, the views of the configuration and all services that work on the two.</summary>
public static class MetagameBindings
{
    /// <summary>What the metagame takes from the machine: the time, the installation and its stored game.</summary>
    public static void BindLocalServices(this Bindings bindings, Runtime runtime)
    {
        bindings.BindInstance(runtime.Clock).AsSelf();
        bindings.BindInstance(runtime.Preferences).AsSelf();
        bindings.BindInstance(SystemLocale.OfUser()).As<IDeviceLocale>();
        bindings.Bind<IDateTimeProvider, SystemTimeProvider>();
        bindings.Bind<DeviceSettingsProvider>().AsInterfaces();
        bindings.BindInstance(new JsonSerializer(new DefaultSerializerSettings())).As<IDataSerializer>();
        bindings.Bind<GameStateStorage>().AsInterfaces();
        bindings.Bind<IGameMigrateService, GameMigrateService>();
    }

    public static void BindConfigurationViews(this Bindings bindings)
    {
        bindings.Bind<IGameConfiguration, GameConfiguration>().PerRequest();
        bindings.Bind<IInAppPurchaseConfiguration, InAppPurchaseConfiguration>().PerRequest();
        bindings.Bind<IContentPackConfiguration, ContentPackConfiguration>().PerRequest();
        bindings.Bind<IChestConfiguration, ChestConfiguration>().PerRequest();
        bindings.Bind<ICharacterConfiguration, CharacterConfiguration>().PerRequest();
        bindings.Bind<ICharacterSkillConfiguration, CharacterSkillConfiguration>().PerRequest();
        bindings.Bind<IGadgetConfiguration, GadgetConfiguration>().PerRequest();
        bindings.Bind<IGadgetSkillConfiguration, GadgetSkillConfiguration>().PerRequest();
        bindings.Bind<ICharacterSkinConfiguration, CharacterSkinConfiguration>().PerRequest();
        bindings.Bind<IEnemyConfiguration, EnemyConfiguration>().PerRequest();
        bindings.Bind<IOfferConfiguration, OfferConfiguration>().PerRequest();
        bindings.Bind<IShopProductConfiguration, ShopProductConfiguration>().PerRequest();
        bindings.Bind<IShopConfiguration, ShopConfiguration>().PerRequest();
        bindings.Bind<IDailyRewardsConfiguration, DailyRewardsConfiguration>().PerRequest();
        bindings.Bind<IGoldenChestConfiguration, GoldenChestConfiguration>().PerRequest();
        bindings.Bind<IStarterPackOfferConfiguration, StarterPackOfferConfiguration>().PerRequest();
        bindings.Bind<IShopAdsConfiguration, ShopAdsConfiguration>().PerRequest();
        bindings.Bind<IDynamicRewardConfiguration, DynamicRewardConfiguration>().PerRequest();
        bindings.Bind<IGameSettingsConfiguration, GameSettingsConfiguration>().PerRequest();
        bindings.Bind<IGameFeaturesConfiguration, GameFeaturesConfiguration>().PerRequest();
        bindings.Bind<ICampaignConfiguration, CampaignConfiguration>().PerRequest();
        bindings.Bind<ISideMissionMetaConfiguration, SideMissionMetaConfiguration>().PerRequest();
        bindings.Bind<IPersistentHealthConfiguration, PersistentHealthConfiguration>().PerRequest();
        bindings.Bind<IRateUsConfiguration, RateUsConfiguration>().PerRequest();
        bindings.Bind<IAttributionEventsConfiguration, AttributionEventsConfiguration>().PerRequest();
        bindings.Bind<ICharacterUnlockConfiguration, CharacterUnlockConfiguration>().PerRequest();
        bindings.Bind<IPromoCharactersConfiguration, PromoCharactersConfiguration>().PerRequest();
        bindings.Bind<IAdConfiguration, AdConfiguration>().PerRequest();
        bindings.Bind<IMediationAdConfiguration, MediationAdConfiguration>().PerRequest();
        bindings.Bind<IQualitySettingsConfiguration, QualitySettingsConfiguration>().PerRequest();
        bindings.Bind<IHangWatchdogConfiguration, HangWatchdogConfiguration>().PerRequest();
        bindings.Bind<IHeroSquadConfiguration, HeroSquadConfiguration>().PerRequest();
        bindings.Bind<ICarChaseMissionConfiguration, CarChaseMissionConfiguration>().PerRequest();
        bindings.Bind<ISkillScreenAdsConfiguration, SkillScreenAdsConfiguration>().PerRequest();
        bindings.Bind<IGoodPerformanceDetectedEventConfiguration, GoodPerformanceDetectedEventConfiguration>().PerRequest();
        bindings.Bind<IEncounterMissionConfiguration, EncounterMissionConfiguration>().PerRequest();
        bindings.Bind<IFeatureUnlockConfiguration, FeatureUnlockConfiguration>().PerRequest();
        bindings.Bind<IInstantMoneyConfiguration, InstantMoneyConfiguration>().PerRequest();
        bindings.Bind<IDistrictConfiguration, DistrictConfiguration>().PerRequest();
        bindings.Bind<IDistrictProgressionConfiguration, DistrictProgressionConfiguration>().PerRequest();
        bindings.Bind<IDistrictProgressionConfigProvider, DistrictProgressionConfigProvider>().PerRequest();
        bindings.Bind<ITokenTransferConfiguration, TokenTransferConfiguration>().PerRequest();
        bindings.Bind<ILootBoxesConfiguration, LootBoxesConfiguration>().PerRequest();
        bindings.Bind<IHeroSenseConfiguration, HeroSenseConfiguration>().PerRequest();
        bindings.Bind<ICashIconConfiguration, CashIconConfiguration>().PerRequest();
    }

    public static void BindMetagameServices(this Bindings bindings)
    {
        bindings.Bind<IInternalStatsProvider, InternalStatsProvider>().PerRequest();
        bindings.Bind<IResourceModel, ResourceModel>().PerRequest();
        bindings.Bind<IPriceModel, PriceModel>().PerRequest();
        bindings.Bind<IContentModel, ContentModel>().PerRequest();
        bindings.Bind<IChestModel, ChestModel>().PerRequest();

        bindings.Bind<ICharacterSkillTreeModel, CharacterSkillTreeModel>();
        bindings.Bind<IGadgetSkillTreeModel, GadgetSkillTreeModel>();

        bindings.Bind<ICharacterPrioritizedSkillsModel, CharacterPrioritizedSkillsModel>().PerRequest();

        bindings.Bind<ICharacterSetFactory, CharacterSetFactory>();
        bindings.Bind<ICharacterFactory, CharacterFactory>();
        bindings.Bind<IGadgetFactory, GadgetFactory>();
        bindings.Bind<ISkillFactory, SkillFactory>();
        bindings.Bind<ICharacterSkinFactory, CharacterSkinFactory>();
        bindings.Bind<ICharacterSkinGoalFactory, CharacterSkinGoalFactory>();
        bindings.Bind<IDistrictProgressionCounterFactory, DistrictProgressionCounterFactory>();

        bindings.Bind<IGameService, GameService>().PerRequest();
        bindings.Bind<ICharacterProvider, CharacterProvider>().PerRequest();
        bindings.Bind<IGadgetProvider, GadgetProvider>().PerRequest();
        bindings.Bind<ICharacterService, CharacterService>().PerRequest();
        bindings.Bind<IGadgetService, GadgetService>().PerRequest();
        bindings.Bind<ICharacterSkillService, CharacterSkillService>().PerRequest();
        bindings.Bind<IGadgetSkillService, GadgetSkillService>().PerRequest();
        bindings.Bind<ICharacterSkinService, CharacterSkinService>().PerRequest();
        bindings.Bind<IInventoryService, InventoryService>().PerRequest();
        bindings.Bind<IChestService, ChestService>().PerRequest();
        bindings.Bind<IWelcomeChestService, WelcomeChestService>().PerRequest();
        bindings.Bind<IOfferService, OfferService>().PerRequest();
        bindings.Bind<IShopService, ShopService>().PerRequest();
        bindings.Bind<IDailyRewardsService, DailyRewardsService>().PerRequest();
        bindings.Bind<ICampaignProgressProvider, CampaignProgressProvider>().PerRequest();
        bindings.Bind<ICampaignLevelProvider, CampaignLevelProvider>().PerRequest();
        bindings.Bind<ICharacterUnlockProvider, CharacterUnlockProvider>().PerRequest();
        bindings.Bind<ICampaignStatsProvider, CampaignStatsProvider>().PerRequest();
        bindings.Bind<ICampaignLevelsDatabaseInfoProvider, CampaignLevelsDatabaseInfoProvider>().PerRequest();
        bindings.Bind<ICharacterSkinUnlockerSetProvider, CharacterSkinUnlockerSetProvider>().PerRequest();
        bindings.Bind<ICharacterUnlockPartsApplier, CharacterUnlockPartsApplier>().PerRequest();

        bindings.Bind<CharacterSkinUnlockerMetricConsumer>().AsInterfacesAndSelf();
        bindings.Bind<DistrictProgressionMetricConsumer>().AsInterfacesAndSelf();

        bindings.Bind<IDistrictProvider, DistrictProvider>().PerRequest();
        bindings.Bind<IDistrictProgressionProvider, DistrictProgressionProvider>().PerRequest();
        bindings.Bind<IDistrictService, DistrictService>().PerRequest();
        bindings.Bind<IDistrictProgressionService, DistrictProgressionService>().PerRequest();

        bindings.Bind<ISideMissionProgressProvider, SideMissionProgressProvider>().PerRequest();
        bindings.Bind<ISideMissionProgressService, SideMissionProgressService>().PerRequest();
        bindings.Bind<IEncounterProgressProvider, EncounterProgressProvider>().PerRequest();
        bindings.Bind<IEncounterService, EncounterService>().PerRequest();
        bindings.Bind<ICampaignService, CampaignService>().PerRequest();
        bindings.Bind<IPriceService, PriceService>().PerRequest();
        bindings.Bind<IGoldenChestService, GoldenChestService>().PerRequest();
        bindings.Bind<IStarterPackOfferService, StarterPackOfferService>().PerRequest();
        bindings.Bind<ITutorialService, TutorialService>().PerRequest();
        bindings.Bind<IPromoCharactersService, PromoCharactersService>().PerRequest();
        bindings.Bind<IQualitySettingsService, QualitySettingsService>().PerRequest();
        bindings.Bind<IPlayerTagsService, PlayerTagsService>().PerRequest();

        bindings.Bind<IVisualNotificationsService, VisualNotificationsService>();
        bindings.Bind<ICharacterUpgradeService, CharacterUpgradeService>();

        bindings.Bind<AvailableCharacterUpgradesCalculator>().AsInterfacesAndSelf();
        bindings.Bind<InventoryDecorator>().AsInterfacesAndSelf();
    }

    /// <summary>Who hears of the player's deeds and tells of their reward: they start once all others can listen.</summary>
    public static void BindMetrics(this Bindings bindings)
    {
        bindings.Bind<ProgressionExperienceNotificationService>().AsInterfacesAndSelf();
        bindings.Bind<GameMetricController>().AsInterfacesAndSelf();
    }
}
