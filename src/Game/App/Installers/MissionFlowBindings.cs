using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Messages;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Chain;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Current;
using Skyline.Services.Notifications;

namespace Skyline.App.Installers;

/// <summary>Binds what places missions, runs them and leads from one to the next.</summary>
public static class MissionFlowBindings
{
    public static void BindMissionFlow(this Bindings bindings, ConfigData configData)
    {
        bindings.BindInstance(configData.MissionMessages).As<IMissionMessageConfigurations>();
        bindings.Bind<MissionMessagePresenter>().AsInterfacesAndSelf();
        bindings.Bind<IMissionEnvironmentFactory, MissionEnvironmentFactory>();
        bindings.Bind<IMissionsStructureConstructor, MissionsStructureConstructor>();
        bindings.Bind<IMissionLoopFactory, MissionLoopFactory>();
        bindings.Bind<CutsceneManager>().AsInterfacesAndSelf();
        bindings.Bind<SwitchCutscenePlayer>().AsSelf();
        bindings.Bind<CinematicCleanup>().AsInterfaces();
        bindings.Bind<CampaignMissionGenerator>().AsInterfaces();
        bindings.Bind<CampaignMissionService>().AsInterfacesAndSelf();
        bindings.Bind<CurrentMissionInfoProvider>().AsInterfacesAndSelf();
        bindings.Bind<CurrentMissionLoopProvider>().AsInterfacesAndSelf();
        bindings.Bind<CurrentMissionDataProvider>().AsInterfacesAndSelf();
        bindings.Bind<ICampaignMissionChainFactory, CampaignMissionChainFactory>();
        bindings.Bind<MissionFlowQueue>().AsSelf();
        bindings.Bind<MissionResultsSequence>().AsSelf();
        bindings.BindSideMissions();
        bindings.BindEncounters();
        bindings.Bind<GameOpening>().AsSelf();
        bindings.Bind<MissionScenes>().AsSelf();
        bindings.Bind<MissionChainProgressController>().AsInterfaces();
        bindings.BindObject(GlobalInstaller.Alone("Reminders", () => new NotificationManager { Db = configData.Reminders })).AsSelf();
        bindings.BindObject(GlobalInstaller.Alone("Reminder handler", static () => new NotificationHandler())).AsSelf();
    }
}
