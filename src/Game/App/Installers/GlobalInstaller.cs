using Skyline.App.Configuration;
using Skyline.App.Settings;
using Skyline.App.Signals;
using Skyline.App.Startup;
using Skyline.App.Storage;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Actions;
using Skyline.Localization;
using Skyline.Missions.Flow;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Services.Ads;
using Skyline.Services.Audio;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Utilities.Pools;

namespace Skyline.App.Installers;

/// <summary>
/// Binds nearly all services of the game. Their order is the order in which they start; a new one goes to the group that it belongs to.
/// </summary>
public sealed class GlobalInstaller(Runtime runtime, ConfigData configData) : IInstaller
{
    public required ITemplate<LanguageController> LanguageController { get; init; }

    public required ITemplate<MusicManager> MusicManager { get; init; }

    public required ITemplate<SoundsManager> SoundManager { get; init; }

    public required ITemplate<SingleCameraManager> Cameras { get; init; }

    public required ITemplate<MathWebSpawner> Strands { get; init; }

    public required ITemplate<PoolsManager> Pools { get; init; }

    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("GlobalInstaller.Begin");
        BindEngine(bindings);
        bindings.Bind<GameSignalBus>().AsInterfaces();
        SignalsBindingUtility.DeclareSignals(bindings.Signals);
        bindings.BindObject(LanguageController).AsSelf();
        BindConfigs(bindings);
        bindings.Bind<SceneLoader>().AsInterfacesAndSelf();
        bindings.BindWindowServices();
        bindings.Bind<ITriggerableActionsQueueController, TriggerableActionsQueueController>();
        bindings.BindLocalServices(runtime);
        bindings.Bind<IGameConfigModifier, GameConfigModifier>().PerRequest();
        bindings.Bind<GameConfigProvider>().AsInterfaces();
        bindings.Bind<IAppBuildInfoProvider, AppBuildInfoProvider>();
        bindings.BindConfigurationViews();
        BindAssets(bindings);
        bindings.BindMetagameServices();
        bindings.Bind<AdReadinessMonitoringService>().AsInterfacesAndSelf();
        bindings.Bind<PerformanceService>().AsInterfacesAndSelf();
        bindings.Bind<SceneService>().AsInterfacesAndSelf();
        bindings.BindUnitServices();
        bindings.BindCameras(Cameras);
        bindings.BindWebs(Strands);
        bindings.BindObject(Pools).AsSelf();
        bindings.BindObject(new Template<AttributionBootstrapper>("Attribution", StartAttribution)).AsSelf();
        bindings.BindObject(MusicManager).AsInterfacesAndSelf();
        bindings.BindObject(SoundManager).AsInterfacesAndSelf();
        bindings.BindMetrics();
        BindControllers(bindings);
        TechFunnelLogger.WriteEvent("GlobalInstaller.End");
    }

    /// <summary>Each finds its asset in the provider, so that a changed asset counts at once.</summary>
    private static void BindAssets(Bindings bindings)
    {
        bindings.BindGetter(static c => Asset<LevelsGeneratorConfig>(c).LevelsSet[0]).As<ICampaignMissionDatabase>();
        bindings.BindGetter(static c => Asset<LevelsGeneratorConfig>(c).SideMissions).As<ISideMissionDatabase>();
    }

    private static T Asset<T>(Container container) where T : class => container.Resolve<IConfigProviderService>().Get<T>()!;

    private static void BindControllers(Bindings bindings)
    {
        bindings.Bind<MusicController>().AsInterfaces();
        bindings.BindUnitControllers();
    }

    private SceneObject StartAttribution()
    {
        var tree = new SceneObject("Attribution");
        tree.Add(new AttributionBootstrapper(configData.AttributionEventsConfig));
        return tree;
    }

    private void BindEngine(Bindings bindings)
    {
        bindings.BindInstance(runtime).AsSelf();
        bindings.BindInstance(runtime.Scenes).AsSelf();
        bindings.BindInstance(runtime.Tasks).AsSelf();
        bindings.BindInstance(runtime.Drawing).AsSelf();
        bindings.BindGetter(_ => DeviceFigures.OfThisComputer(runtime)).AsSelf();
    }

    private void BindConfigs(Bindings bindings)
    {
        bindings.BindInstance(configData.GetListOfConfigs()).As<IReadOnlyList<KeyValuePair<Type, object?>>>().WithId(ConfigTypes.All);
        bindings.Bind<IConfigProviderService, ConfigProviderService>();
        bindings.BindInstance(configData.LevelsGenerator).AsSelf();
        bindings.BindInstance(configData.AssetDatabase).AsInterfaces();
    }
}
