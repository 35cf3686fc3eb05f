using Skyline.Configuration;
using Skyline.Configuration.Remote;
using Skyline.Engine.Core.Tasks;
using Skyline.Services.Reporting;
using Skyline.Services.Reporting.Startup;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.App.Startup.States;

/// <summary>Starts analytics and loads remote values; then the game configuration is read for the first time.</summary>
public sealed class ServicesInitializeState(
    GameStateMachine stateMachine, IAnalyticsAppStarter analyticsAppStarter, IRemoteDataService remoteDataService,
    IGameConfigVersionProvider gameConfigVersionProvider, IWindowProvider windowProvider, IAttributionSdk attributionSdk, TaskPump tasks)
    : AbstractGameState(stateMachine), IState
{
    private static readonly TimeSpan RemoteDataAge = TimeSpan.FromHours(12);

    public void Enter() => Run(tasks, StartServices);

    public void Exit()
    {
        TechFunnelLogger.WriteEvent("ServicesInitializeState.Exit");
        windowProvider.ShowProgress(0.5f);
    }

    private async Task StartServices()
    {
        TechFunnelLogger.WriteEvent("ServicesInitializeState.Enter");
        CoroutineExtention.IsPaused = false;
        TechFunnelLogger.WriteEvent("AnalyticsApp.Begin");
        await analyticsAppStarter.Initialize();
        TechFunnelLogger.WriteEvent("AnalyticsApp.End");
        TechFunnelLogger.WriteEvent("LoadRemoteData.Begin");
        await remoteDataService.LoadData(RemoteDataAge);
        TechFunnelLogger.WriteEvent("LoadRemoteData.End");

        // This first reading patches the configuration with the remote values; an earlier one would have missed them.
        var version = gameConfigVersionProvider.GetVersion();
        if (gameConfigVersionProvider.IsRemoteVersion)
        {
            attributionSdk.AddSessionCallbackParameter("TestGroup", version);
        }

        Analytics.ControlGroup();
        StateMachine.Enter<GameInitializeState>();
    }
}
