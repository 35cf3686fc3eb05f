using Skyline.App.Configuration.Remote;
using Skyline.App.Reporting;
using Skyline.Engine.Composition;
using Skyline.Engine.Storage;
using Skyline.Services.Reporting;
using Skyline.Services.Sessions;
using Skyline.Utilities.Sequences;
using Skyline.Utilities.Timers;

namespace Skyline.App.Installers;

/// <summary>Binds what the game takes from the platform. On a computer each of these services has a local stand-in.</summary>
/// <param name="remoteValues">The folder where remote values may lie; without one there are none.</param>
public sealed class ServicesInstaller(DataFolder? remoteValues) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("ServicesInstaller.Begin");
        bindings.BindGetter(static _ => CoroutineRunnerRoot.Instance).As<ICoroutineRunner>();
        bindings.Bind<IAnalyticsApp, LocalAnalyticsApp>();
        bindings.Bind<IAnalyticsAppStarter, AnalyticsAppStarter>();
        bindings.Bind<TimerManager>().AsInterfacesAndSelf();
        bindings.Bind<GameSessionsManager>().AsInterfacesAndSelf();
        bindings.Bind<IAppAnalyticService, AppAnalyticService>();
        bindings.Bind<IAttributionSdk, LocalAttributionSdk>();
        bindings.Bind<IAttributionEventsConfiguration, AttributionEventsConfiguration>().PerRequest();
        BindRemoteData(bindings);
        TechFunnelLogger.WriteEvent("ServicesInstaller.End");
    }

    private void BindRemoteData(Bindings bindings)
    {
        if (remoteValues is null)
        {
            bindings.Bind<IRemoteDataService, MockRemoteDataService>();
            return;
        }

        bindings.BindInstance(remoteValues).AsSelf();
        bindings.Bind<IRemoteConfig, RemoteConfigFile>();
        bindings.Bind<IRemoteDataService, RemoteConfigDataService>();
    }
}
