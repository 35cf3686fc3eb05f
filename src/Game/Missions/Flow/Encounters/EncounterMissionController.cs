using System.Numerics;
using Skyline.Debugging;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Flow.Chain;
using Skyline.Missions.Phases;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Units.Player;

namespace Skyline.Missions.Flow.Encounters;

/// <summary>Lets encounters give way to campaign and side missions, and shows the results of a completed one.</summary>
public sealed class EncounterMissionController(
    SignalBus signalBus,
    TaskPump tasks,
    MissionFlowQueue flows,
    MissionResultsSequence results,
    IEncounterMissionService encounters,
    IEncounterMissionInfoProvider encounterInfo,
    ICurrentMissionInfoProvider currentMission,
    IPlayerProvider playerProvider,
    ISceneService sceneService,
    ISpawnPointsProvider spawnPoints,
    IEncounterMissionActionsChain actionsChain,
    IEncounterMissionConfiguration configuration,
    IUINavigator navigator,
    IProgressionExperienceNotificationService experienceNotifications) : IInitialize, ITick, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(OnCampaignMissionCompleting).AddTo(_subscriptions);
        signalBus.Subscribe<SetMissionCheatSignal>(OnSetMissionCheat).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(OnMissionRestart).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(OnPlayerDead).AddTo(_subscriptions);
        signalBus.Subscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged).AddTo(_subscriptions);
        signalBus.Subscribe<ForceSpawnEncounterSignal>(OnForceSpawn).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    public void Tick() => TrySkipOrFailCurrentEncounterMission();

    private void TrySkipOrFailCurrentEncounterMission()
    {
        if (encounterInfo.CurrentMissionInfo is not null && playerProvider.IsPlayerExist
            && currentMission.CurrentMissionInfo is { } mission && IsPlayerAt(mission))
        {
            GiveWayTo(mission.Family);
        }
    }

    private bool IsPlayerAt(IMissionInfo mission) => configuration.CanSkipForCampaignMission(mission.Type)
        && Vector3.Distance(playerProvider.Player!.Body.Position, spawnPoints.Get(mission.MissionStartPoint).Position)
            <= configuration.GetDistanceToCampaignMissionForSkip(mission.Type);

    private void GiveWayTo(MissionFamily family)
    {
        var isCampaign = family == MissionFamily.Campaign;
        if (encounterInfo.CurrentEncounterStatus == EncounterStatus.Accept)
        {
            encounters.FailCurrentMission(
                isCampaign ? EncounterFailReason.CampaignMissionConflict : EncounterFailReason.SideMissionConflict);
        }
        else
        {
            encounters.SkipCurrentMission(
                isCampaign ? EncounterSkipReason.CampaignMissionConflict : EncounterSkipReason.SideMissionConflict);
        }
    }

    private void OnCampaignMissionCompleting(CampaignMissionCompleteStartSignal signal) =>
        HandleCampaignMissionCompleting(signal.CompletedLevel + 1);

    private void OnSetMissionCheat(SetMissionCheatSignal signal) => HandleCampaignMissionCompleting(signal.NextCampaignLevel);

    private void HandleCampaignMissionCompleting(int nextCampaignLevel)
    {
        GiveWayTo(MissionFamily.Campaign);
        if (sceneService.IsNeedReload(nextCampaignLevel))
        {
            encounters.StopSpawnProcess();
        }
    }

    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State != BattleLoopState.Started)
        {
            return;
        }

        encounters.StartSpawnProcess();

        if (encounterInfo is not { CurrentMissionInfo: { } encounter, CurrentEncounterStatus: EncounterStatus.Active or EncounterStatus.Accept })
        {
            return;
        }

        if (currentMission.CurrentMissionInfo is { } mission && mission.MissionStartPoint == encounter.MissionStartPoint)
        {
            // It would stand in the mission's fight, and later take its marker along.
            GiveWayTo(mission.Family);
        }
        else
        {
            // The way from the side missions back to the campaign removes all markers.
            signalBus.Fire(new ShowMissionIndicatorSignal(encounter));
        }
    }

    private void OnMissionRestart() => encounters.FailCurrentMission(EncounterFailReason.CampaignMissionConflict);

    private void OnPlayerDead() => encounters.FailCurrentMission(EncounterFailReason.HeroDeath);

    private void OnForceSpawn() => tasks.Run(encounters.TrySpawn(), "Spawning an encounter for the hero sense");

    private void OnEncounterStatusChanged(EncounterStatusChangedSignal signal)
    {
        if (signal.Status == EncounterStatus.Complete)
        {
            flows.Enqueue(EncounterComplete, "Finishing an encounter");
        }
    }

    private async Task EncounterComplete()
    {
        signalBus.Fire(new DeactivateEnemyIndicatorsSignal());
        playerProvider.Player!.Input.EnableInput(false);
        await results.Show(actionsChain.Execute);
        playerProvider.Player!.Input.EnableInput(true);
        await encounters.DestroyCurrentMission();
        signalBus.Fire(new EncounterCompletedSignal());
        experienceNotifications.ShowNotifications();
        navigator.Show<BattleScreenViewModel>();
    }
}
