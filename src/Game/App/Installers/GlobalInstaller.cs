/*
 * Fills the container with engine objects, configuration, scene objects, metagame, missions and
 * controllers, in one long InstallBindings. Some lines bind a service directly, others call an
 * extension method such as BindConfigs, which adds its whole group at that point; moving such a
 * call therefore moves the group in the initialization and tick order. BindEngine goes first, and
 * BindControllers comes near the end. The runtime, the ConfigData and the templates come from the
 * creator.
 */
using Skyline.App.Migration;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Actions;
using Skyline.Localization;
using Skyline.Metagame.Features.Districts;
using Skyline.Movement;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Presentation.Stands;
using Skyline.Presentation.Webs;
using Skyline.Services.Ads;
using Skyline.Services.Audio;
using Skyline.Services.Badges;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Storage;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Units.Player;
using Skyline.Units.Services;
using Skyline.Utilities.Pools;
using Skyline.World.Streaming;

namespace Skyline.App.Installers;

/// <summary>Binds most of the game's services. Binding order is initialization and tick order, so insert new bindings with care.</summary>
public sealed class GlobalInstaller(Runtime runtime, ConfigData configData) : IInstaller
{
    /// <summary>
    /// This and the other templates are required, so an installer cannot be created by an
    /// initializer that leaves one out. InstallBindings hands each to BindObject.
    /// </summary>
    public required ITemplate<LanguageController> LanguageController { get; init; }

    public required ITemplate<MusicManager> MusicManager { get; init; }

    public required ITemplate<SoundsManager> SoundManager { get; init; }

    public required ITemplate<SingleCameraManager> Cameras { get; init; }

    public required ITemplate<MathWebSpawner> Strands { get; init; }

    public required ITemplate<PoolsManager> Pools { get; init; }

    public required ITemplate<UnitStand> UnitStand { get; init; }

    public required ITemplate<CharacterStandProgression> CharacterStandProgression { get; init; }

    /// <summary>
    /// False unless the creator sets it, and then neither the input recorder nor the replay service
    /// is bound here.
    /// </summary>
    public bool HasDeveloperTools { get; init; }

    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("GlobalInstaller.Begin");
        BindEngine(bindings);
        bindings.Bind<GameSignalBus>().AsInterfaces();
        // Declares the signals before the services further down are bound, so that a service can
        // count on them when it subscribes.
        SignalsBindingUtility.DeclareSignals(bindings.Signals);
        bindings.BindObject(LanguageController).AsSelf();
        // Registers the IConfigProviderService that the getters of BindAssets resolve, so leaving
        // this out would break those assets even though installing them still succeeds.
        bindings.BindConfigs(configData);

        bindings.Bind<SceneLoader>().AsInterfacesAndSelf();
        bindings.Bind<IViewAnchorProviderService, ViewAnchorProviderService>();
        bindings.Bind<IVisualNotificationsService, VisualNotificationsService>();
        bindings.BindHits(configData);
        bindings.BindObject(Pools).AsSelf();
        bindings.BindObject(Strands).As<IWebSpawner>();
        bindings.BindObject(UnitStand).AsInterfaces();
        bindings.BindObject(CharacterStandProgression).AsInterfaces();
        bindings.BindCharacterUpgrades();
        bindings.Bind<ITriggerableActionsQueueController, TriggerableActionsQueueController>();
        bindings.Bind<TriggerableActionsInitializer>().AsInterfacesAndSelf();
        bindings.BindProgressionWindows();
        bindings.BindTutorials();
        bindings.Bind<CameraEffectsService>().AsInterfacesAndSelf();

        bindings.BindAssets();
        bindings.BindLocalServices(runtime);
        bindings.Bind<IGameConfigModifier, GameConfigModifier>().PerRequest();
        bindings.Bind<GameConfigProvider>().AsInterfaces();
        bindings.Bind<IAppBuildInfoProvider, AppBuildInfoProvider>();
        bindings.BindConfigurationViews();

        bindings.BindUnitParts();
        bindings.BindMetagameServices();
        bindings.BindHeroSquad();
        bindings.BindProgressServices();
        bindings.BindDistricts();
        // InputLocker is a component and needs a scene object to sit on, so Alone builds one
        // around it. The same goes for the attribution and the units' movement.
        bindings.BindObject(Alone("Input locker", static () => new InputLocker())).AsSelf();
        // This lambda captures configData, so it reads AttributionEventsConfig when the component
        // is made, not while installing.
        bindings.BindObject(Alone("Attribution", () => new AttributionBootstrapper(configData.AttributionEventsConfig))).AsSelf();
        bindings.Bind<AdReadinessMonitoringService>().AsInterfacesAndSelf();
        bindings.Bind<PerformanceService>().AsInterfacesAndSelf();
        bindings.Bind<EnemiesCombatHighlighter>().AsInterfacesAndSelf();

        bindings.BindWebServices();
        bindings.BindPlayerInput(configData.InputSettings);
        // Nothing may be bound between BindPlayerInput and this block, or it would take its turn
        // between the live input and the replay. Services bound regardless of the flag must not
        // require what this block adds.
        if (HasDeveloperTools)
        {
            bindings.BindInputReplay();
        }

        bindings.BindPhases();
        bindings.BindLevelProviders(configData);
        bindings.Bind<SceneService>().AsInterfacesAndSelf();
        bindings.BindUnitsServices(configData);
        bindings.BindObject(Cameras).As<ICameraManager>();
        // Comes before the CameraController that BindControllers adds, so the follower has its
        // turn in the frame ahead of the camera.
        bindings.Bind<UnitTransformFollower>().AsInterfacesAndSelf();
        bindings.BindObject(MusicManager).AsInterfacesAndSelf();
        bindings.BindObject(SoundManager).AsInterfacesAndSelf();

        bindings.BindBattleServices();
        bindings.BindMissionFlow(configData);
        bindings.BindRewards();
        bindings.BindInteractions(configData);
        bindings.Bind<IGameMigrateService, GameMigrateService>();
        bindings.BindStreaming();
        bindings.Bind<ContentItemViewModelFactory>().AsInterfacesAndSelf();
        bindings.Bind<ProgressionExperienceNotificationService>().AsInterfaces();

        bindings.BindCityCrowdService(configData);
        bindings.BindTraffic(configData);
        bindings.BindChases();
        bindings.BindGameplayAnalytics();
        BindControllers(bindings);
        // Stays behind BindControllers, which puts the movement manager after the controllers in
        // binding order.
        bindings.BindObject(Alone("Units' movement", static () => new UnitsMovementManager())).AsSelf();
        TechFunnelLogger.WriteEvent("GlobalInstaller.End");
    }

    /// <summary>A template of an object with just this component.</summary>
    public static Template<T> Alone<T>(string name, Func<T> make) where T : Component => new(name, () =>
    {
        // Both the tree and its component are made inside the lambda, so each run gives a new
        // object with a component of its own. Calling make() outside would make several trees
        // share one component.
        var tree = new SceneObject(name);
        tree.Add(make());
        return tree;
    });

    /// <summary>
    /// Controllers get their turns in the sequence of these lines. BindEnvironment stands between
    /// the music and the camera, so what it adds falls there too.
    /// </summary>
    private static void BindControllers(Bindings bindings)
    {
        bindings.Bind<PlayerUnitController>().AsInterfaces();
        bindings.Bind<PlayerDeathController>().AsInterfaces();
        bindings.Bind<ComboMeterController>().AsInterfaces();
        bindings.Bind<MusicController>().AsInterfaces();
        bindings.BindEnvironment();
        bindings.Bind<CameraController>().AsInterfaces();
        bindings.Bind<EnergeticShieldEffectController>().AsInterfaces();
        bindings.Bind<SceneGridController>().AsInterfaces();
        bindings.Bind<GameMetricController>().AsInterfaces();
    }

    /// <summary>
    /// Offers the runtime's scenes, tasks and rendering as objects of their own, so a service can
    /// ask for the part it needs without the whole Runtime.
    /// </summary>
    private void BindEngine(Bindings bindings)
    {
        bindings.BindInstance(runtime).AsSelf();
        bindings.BindInstance(runtime.Scenes).AsSelf();
        bindings.BindInstance(runtime.Tasks).AsSelf();
        bindings.BindInstance(runtime.Rendering).AsSelf();
        // A getter, unlike the lines above: the specs are taken from the runtime on request, not
        // while installing.
        bindings.BindGetter(_ => DeviceSpecs.OfThisComputer(runtime)).AsSelf();
    }
}
