/*
 * Registers the debug panel, cheats, drawers, debug missions, snapshots and cheat options. All of
 * it hangs on the session: when that is null, InstallBindings returns before it adds a binding or
 * calls createSnapshots. Otherwise it binds the session and the tools, then passes the same
 * Bindings on to BindSnapshots and BindOptions.
 */
using Skyline.Configuration;
using Skyline.Debugging;
using Skyline.Debugging.Drawers;
using Skyline.Debugging.Missions;
using Skyline.Debugging.Options;
using Skyline.Debugging.Options.Metagame;
using Skyline.Debugging.Options.Missions;
using Skyline.Debugging.Snapshots;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Debugging;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Utilities;

namespace Skyline.App.Installers;

/// <summary>Binds the developer tools; without a session, none of them exists.</summary>
public sealed class DebugInstaller(DebugSession? session, Func<GameSnapshotConfiguration> createSnapshots) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        if (session is null)
        {
            return;
        }

        bindings.BindInstance(session).AsSelf();
        bindings.Bind<DebugPanel>().AsInterfacesAndSelf();
        bindings.Bind<ICheatService, CheatService>().PerRequest();
        bindings.Bind<DebugPanelVisibilityMonitor>().AsInterfacesAndSelf();
        bindings.Bind<CheatsController>().AsInterfaces();
        bindings.Bind<CheatMenuPresenter>().AsInterfaces();
        bindings.Bind<Camera2DPresenter>().AsInterfaces();
        bindings.Bind<PerformanceDrawer>().AsInterfaces();
        bindings.Bind<EnemyMovementDrawer>().AsInterfaces();
        bindings.Bind<DebugMissionConfiguration>().AsSelf();
        bindings.Bind<IDebugMissionGenerator, DebugMissionGenerator>();
        bindings.Bind<DebugMissionService>().AsInterfaces();
        BindSnapshots(bindings);
        BindOptions(bindings);
    }

    private void BindSnapshots(Bindings bindings)
    {
        bindings.Bind<IGameSnapshotIO, GameSnapshotIO>();
        // Calls the factory now, while installing, and binds its one result. Only a run with a
        // session gets this far, so others never create the snapshot configuration.
        bindings.BindInstance(createSnapshots()).AsSelf();
        bindings.Bind<IGameSnapshotsProvider, GameSnapshotsProvider>();
        bindings.Bind<IGameSnapshotLoader, GameSnapshotLoader>();
        // Adds INeedInitialize to the interface already bound, so that the recorder, like the
        // mediator below, can also be found as something to initialize.
        bindings.Bind<ISnapshotRecorder, SnapshotRecorder>().As<INeedInitialize>();
        bindings.Bind<IGameSnapshotMediator, GameSnapshotMediator>().As<INeedInitialize>();
    }

    private static void BindOptions(Bindings bindings)
    {
        Bind<OffersCheatOptions>();
        Bind<CampaignMissionCheatOptions>();
        Bind<AdCheatOptions>();
        Bind<CashCheatOptions>();
        Bind<CharacterCheatOptions>();
        Bind<CharacterSkillsCheatOptions>();
        Bind<CharacterSkinsCheatOptions>();
        Bind<PlayerCheatOptions>();
        Bind<ResetGameCheatOptions>();
        Bind<GadgetsCheatOptions>();
        Bind<EncountersCheatOptions>();
        Bind<GameMetricCheatOptions>();
        Bind<DebugMissionCheatOptions>();
        Bind<GameSnapshotsCheatOptions>();
        Bind<SideMissionCheatOptions>();
        Bind<EnemyCheatOptions>();
        Bind<SceneGridDrawer>();
        Bind<AnalyticsCheatOptions>();
        Bind<CheatOptions>();
        Bind<HangCheatOptions>();
        Bind<HangWatchdogCheatOptions>();
        Bind<ProgressionCheatOptions>();
        // Asks for the drone options by their own interface and offers them as ICheatOptions
        // beside the rest. The object must implement both interfaces, or the cast throws when the
        // getter runs.
        bindings.BindGetter(static container => (ICheatOptions)container.Resolve<IFireflyDroneCheatOptions>()).AsSelf();
        Bind<UserSampleCheatOptions>();
        Bind<QualityCheatOptions>();

        // Binds each type under its interfaces too, so it can be found as ICheatOptions. The
        // constraint stops a type that is no ICheatOptions from compiling, which holds for
        // SceneGridDrawer as well.
        void Bind<T>() where T : class, ICheatOptions => bindings.Bind<T>().AsInterfacesAndSelf();
    }
}
