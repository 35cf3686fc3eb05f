using Skyline.Configuration.Remote;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Storage;
using Skyline.Services;
using Skyline.Services.Ads;
using Skyline.Services.Ads.Mediation;
using Skyline.Services.Device;
using Skyline.Services.Online;
using Skyline.Services.Reporting;
using Skyline.Services.Reporting.Startup;
using Skyline.Services.Review;
using Skyline.Services.Sessions;
using Skyline.Services.Watchdog;
using Skyline.Ui.Rewards.Ads;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Timers;

namespace Skyline.App.Installers;

/// <summary>Binds platform services. On desktop each has a local implementation.</summary>
/// <param name="remoteValues">The folder where remote values may lie; without one there are none.</param>
public sealed class ServicesInstaller(DataFolder? remoteValues) : IInstaller
{
    public bool BuildLoadRemoteData => remoteValues is not null;

    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("ServicesInstaller.Begin");
        bindings.BindGetter(static _ => CoroutineRunnerRoot.Instance).As<ICoroutineRunner>();
        BindPlatform(bindings);
        bindings.Bind<IAnalyticsAppStarter, AnalyticsAppStarter>();
        bindings.Bind<UserSampleService>().AsInterfaces();
        bindings.Bind<TimerManager>().AsInterfacesAndSelf();
        BindAnalytics(bindings);
        BindRemoteData(bindings);
        bindings.Bind<MediationAdsProvider>().As<IAdsProvider>().As<IDisposable>();
        bindings.Bind<IAdsService, AdsService>();
        bindings.Bind<RewardedAdProcessingUiWrapper>().AsSelf();
        bindings.Bind<DailyVisit>().AsInterfacesAndSelf();
        bindings.Bind<IReviewService, StoreReviewService>();
        bindings.Bind<IRateUsService, RateUsService>();
        bindings.Bind<IEngineServicesStarter, EngineServicesStarter>();
        bindings.Bind<IHangWatchdogService, HangWatchdogService>();
        bindings.Bind<NativeServicesInitializer>().AsInterfacesAndSelf();
        TechFunnelLogger.WriteEvent("ServicesInstaller.End");
    }

    /// <summary>The only bindings that a port to another platform has to replace.</summary>
    private static void BindPlatform(Bindings bindings)
    {
        bindings.Bind<INetwork, Network>();
        bindings.Bind<LaunchCounter>().AsInterfaces();
        bindings.Bind<IAnalyticsApp, LocalAnalyticsApp>();
        bindings.Bind<IAttributionSdk, LocalAttributionSdk>();
        bindings.Bind<ICrashReporter, LocalCrashReporter>();
        bindings.Bind<IMediationSdk, LocalMediationSdk>();
        bindings.Bind<IBulletinPresenter, BulletinPresenter>();
        bindings.Bind<IStoreReviews, LocalStoreReviews>();
        bindings.Bind<IOnlineServices, LocalOnlineServices>();
        bindings.Bind<LocalHangDetector>().AsInterfaces();
    }

    private static void BindAnalytics(Bindings bindings)
    {
        bindings.Bind<GameSessionsManager>().AsInterfacesAndSelf();
        bindings.Bind<IAnalyticProvider, FighterAnalyticProvider>();
        bindings.Bind<GadgetsAnalyticProvider>().AsSelf();
        bindings.Bind<IAppAnalyticService, AppAnalyticService>();
        bindings.Bind<ProductEventBase>().AsSelf();
        bindings.Bind<Analytics>().AsInterfacesAndSelf();
        bindings.Bind<ProductEventFilter>().AsInterfaces();
    }

    private void BindRemoteData(Bindings bindings)
    {
        if (!BuildLoadRemoteData)
        {
            bindings.Bind<IRemoteDataService, MockRemoteDataService>();
            return;
        }

        bindings.BindInstance(remoteValues!).AsSelf();
        bindings.Bind<IRemoteConfig, RemoteConfigFile>();
        bindings.Bind<IRemoteDataService, RemoteConfigDataService>();
    }
}
