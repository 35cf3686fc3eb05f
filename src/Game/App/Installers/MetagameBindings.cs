/*
 * Registers the metagame in four groups, which GlobalInstaller calls at different points: upgrades
 * early, local services ahead of the configuration provider, and the metagame and progress
 * services after the configuration views. Since binding order is initialization and tick order, a
 * binding moved from one group to another changes its turn as well. Lifetimes differ within the
 * groups: many models, providers and services are PerRequest, while factories and storage keep the
 * container's default.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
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
using Skyline.Storage;

namespace Skyline.App.Installers;

/// <summary>Binds the saved game and all services that work on it.</summary>
public static class MetagameBindings
{
    /// <summary>
    /// Has a call of its own because it is installed well before the other groups. The service is
    /// bound by its interface alone, the calculator by its class as well.
    /// </summary>
    public static void BindCharacterUpgrades(this Bindings bindings)
    {
        bindings.Bind<ICharacterUpgradeService, CharacterUpgradeService>();
        bindings.Bind<AvailableCharacterUpgradesCalculator>().AsInterfacesAndSelf();
    }

    /// <summary>Local services: clock, device id and saved-game storage.</summary>
    public static void BindLocalServices(this Bindings bindings, Runtime runtime)
    {
        // Clock and preferences are the runtime's own objects, so a service that takes them from
        // the container works on the same ones as the engine.
        bindings.BindInstance(runtime.Clock).AsSelf();
        bindings.BindInstance(runtime.Preferences).AsSelf();
        // OfUser runs here, while installing, and its one result answers each request for
        // IDeviceLocale.
        bindings.BindInstance(SystemLocale.OfUser()).As<IDeviceLocale>();
        bindings.Bind<IDateTimeProvider, SystemTimeProvider>();
        bindings.Bind<DeviceSettingsProvider>().AsInterfaces();
        // Everything that asks for IDataSerializer gets this one object with these settings.
        // Changing them changes the output for all those users at once, so data already written
        // has to stay readable.
        bindings.BindInstance(new JsonSerializer(new DefaultSerializerSettings())).As<IDataSerializer>();
        bindings.Bind<GameStateStorage>().AsInterfaces();
    }

    /// <summary>Inventory, heroes and shop.</summary>
    public static void BindMetagameServices(this Bindings bindings)
    {
        // The stats provider and these models are PerRequest, so none of them should count on
        // being a single shared object that keeps state between its users.
        bindings.Bind<IInternalStatsProvider, InternalStatsProvider>().PerRequest();
        bindings.Bind<IResourceModel, ResourceModel>().PerRequest();
        bindings.Bind<IPriceModel, PriceModel>().PerRequest();
        bindings.Bind<IContentModel, ContentModel>().PerRequest();
        bindings.Bind<IChestModel, ChestModel>().PerRequest();

        // The two skill tree models lack PerRequest, unlike the models above and the prioritized
        // skills below, and so keep the default lifetime. Take care not to lose that difference
        // when regrouping these lines.
        bindings.Bind<ICharacterSkillTreeModel, CharacterSkillTreeModel>();
        bindings.Bind<IGadgetSkillTreeModel, GadgetSkillTreeModel>();

        bindings.Bind<ICharacterPrioritizedSkillsModel, CharacterPrioritizedSkillsModel>().PerRequest();

        // None of the seven factories sets a lifetime either, so they too get the container's
        // default.
        bindings.Bind<ICharacterSetFactory, CharacterSetFactory>();
        bindings.Bind<ICharacterFactory, CharacterFactory>();
        bindings.Bind<IGadgetFactory, GadgetFactory>();
        bindings.Bind<ISkillFactory, SkillFactory>();
        bindings.Bind<ICharacterSkinFactory, CharacterSkinFactory>();
        bindings.Bind<ICharacterSkinGoalFactory, CharacterSkinGoalFactory>();
        bindings.Bind<IDistrictProgressionCounterFactory, DistrictProgressionCounterFactory>();

        // From here to the end of the method each binding is PerRequest and pairs one interface
        // with one class. Consumers have to ask for the interface, since none of these lines binds
        // the class itself.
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
    }

    /// <summary>Player progress.</summary>
    public static void BindProgressServices(this Bindings bindings)
    {
        // The two metric consumers head the group and, unlike the services that follow, are not
        // PerRequest. They can be asked for by class or by interface, and their place here decides
        // their turn among the other bindings.
        bindings.Bind<CharacterSkinUnlockerMetricConsumer>().AsInterfacesAndSelf();
        bindings.Bind<DistrictProgressionMetricConsumer>().AsInterfacesAndSelf();

        // Each of these services has a provider bound next to it under a separate interface, so a
        // class that needs only the provider need not depend on the service.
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

        // An ordinary binding in spite of the name: nothing in this line wraps or replaces the
        // IInventoryService bound in BindMetagameServices. AsInterfacesAndSelf goes by what the
        // class implements, so giving the class another interface also adds a binding for it.
        bindings.Bind<InventoryDecorator>().AsInterfacesAndSelf();
    }
}
