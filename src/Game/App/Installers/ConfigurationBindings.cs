/*
 * Makes configuration reachable by type, in three steps that GlobalInstaller calls in order.
 * BindConfigs registers the objects held by ConfigData together with the IConfigProviderService.
 * BindAssets then exposes single assets through getters that ask this provider for them by class,
 * and BindConfigurationViews registers the views of the game's configuration. The getters work on
 * the container they are handed, so a missing asset shows up when something asks for it, not while
 * installing.
 */
using Skyline.Combat.Counters;
using Skyline.Combat.Equipment;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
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
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Services.Reporting;
using Skyline.Units.Presets;

namespace Skyline.App.Installers;

/// <summary>Binds the configuration's assets and the views of its document.</summary>
public static class ConfigurationBindings
{
    /// <summary>
    /// Reads the list and the single configs from configData during this call, so configData has to
    /// be filled before the installer runs. Replacing one of its objects later does not change what
    /// is bound here.
    /// </summary>
    public static void BindConfigs(this Bindings bindings, ConfigData configData)
    {
        // The id is part of the binding: a consumer has to ask for the list with ConfigTypes.All,
        // which keeps it apart from another list of the same type. Each pair holds a type and an
        // object that may be null, so readers must allow for an entry without a value.
        bindings.BindInstance(configData.GetListOfConfigs()).As<IReadOnlyList<KeyValuePair<Type, object?>>>().WithId(ConfigTypes.All);
        bindings.Bind<IConfigProviderService, ConfigProviderService>();
        bindings.BindInstance(configData.CameraConfig).As<IThirdPersonCameraConfig>();
        bindings.BindInstance(configData.WebInteractionConfig).As<IWebInteractionConfig>();
        bindings.Bind<CameraEffectsConfiguration>().AsInterfacesAndSelf();
    }

    /// <summary>
    /// Maps asset classes to the interfaces that readers use. The class is the key for the lookup
    /// in the provider and the interface is the key in the container, so renaming or splitting an
    /// asset class affects just its line here.
    /// </summary>
    public static void BindAssets(this Bindings bindings)
    {
        bindings.BindAsset<AssetDatabase>().AsInterfaces();
        // The one asset binding in this method with PerRequest; the others keep the container's
        // default lifetime.
        bindings.BindAsset<UnitDamageRendererSetConfig>().As<IUnitDamageRendererConfiguration>().PerRequest();
        bindings.BindAsset<EquipmentSetConfig>().As<IEquipmentSetConfig>();
        bindings.BindAsset<SceneAttributeConfigs>().As<ISceneAttributeConfigs>();
        bindings.BindAsset<CounterReactionsConfig>().As<ICounterReactionsConfigurations>();
        // Takes the first entry, index 0, so LevelsSet needs at least one, and later entries do
        // not reach ICampaignMissionDatabase through this binding. The "!" only quiets the
        // compiler: if the provider has no LevelsGeneratorConfig, this getter and the next two
        // throw when they run.
        bindings.BindGetter(static container => Asset<LevelsGeneratorConfig>(container)!.LevelsSet[0]).As<ICampaignMissionDatabase>();
        // Side missions and encounters come from the same LevelsGeneratorConfig as the campaign,
        // so one asset answers for three database interfaces.
        bindings.BindGetter(static container => Asset<LevelsGeneratorConfig>(container)!.SideMissions).As<ISideMissionDatabase>();
        bindings.BindGetter(static container => Asset<LevelsGeneratorConfig>(container)!.Encounters).As<IEncounterMissionDatabase>();
        bindings.BindAsset<LayersConfig>().As<ILayersConfig>();
        bindings.BindAsset<UnitSettings>().As<IUnitSettings>();
    }

    /// <summary>
    /// Pairs each interface with one class, and gives every pair PerRequest. A new view needs its
    /// own line here, or asking for its interface finds no binding from this method.
    /// </summary>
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
        bindings.Bind<IAttackPowerConfiguration, AttackPowerConfiguration>().PerRequest();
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

    /// <summary>
    /// Passes Asset as a method group, so the lookup waits for a container. For example,
    /// BindAsset&lt;LayersConfig&gt;().As&lt;ILayersConfig&gt;() makes a request for ILayersConfig
    /// call Get&lt;LayersConfig&gt;() on the provider. The returned Binding lets the caller chain
    /// the interface and the lifetime.
    /// </summary>
    private static Binding BindAsset<T>(this Bindings bindings) where T : class => bindings.BindGetter(Asset<T>);

    /// <summary>
    /// Resolves the provider on each call instead of holding on to one. The result is nullable, so
    /// a caller that goes on to read a member, as the mission databases do, relies on the asset
    /// being present.
    /// </summary>
    private static T? Asset<T>(Container container) where T : class => container.Resolve<IConfigProviderService>().Get<T>();
}
