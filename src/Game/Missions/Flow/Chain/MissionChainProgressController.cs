using Skyline.Debugging;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Screens;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.World.Repositioning;

namespace Skyline.Missions.Flow.Chain;

/// <summary>
/// The top-level loop of play: starts the first mission after login, the next one after each completion, and the same one on a
/// restart. Between two chains of the campaign it hands over to side missions.
/// </summary>
public sealed class MissionChainProgressController(
    SignalBus signalBus,
    TaskPump tasks,
    MissionFlowQueue flows,
    MissionResultsSequence results,
    GameOpening opening,
    MissionScenes scenes,
    SideMissionInterlude interlude,
    SwitchCutscenePlayer switchCutscene,
    ICampaignMissionDatabase campaignMissionDatabase,
    ICampaignLevelProvider campaignLevelProvider,
    ICampaignMissionGenerator campaignMissionGenerator,
    ICampaignMissionService campaignMissionService,
    ICurrentMissionInfoProvider currentMissionInfoProvider,
    ICampaignMissionChainFactory campaignMissionChainFactory,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IPlayerRepositioningService playerRepositioningService,
    IProgressionExperienceNotificationService experienceNotifications,
    IGameFeaturesConfiguration gameFeaturesConfiguration) : IInitialize, IDisposable
{
    private static readonly ProgressionCounterId SideProgressionCounterId = new("SideProgressionCounter");
    private static readonly ProgressionCounterId EncounterProgressionCounterId = new("EncounterProgressionCounter");

    private readonly DisposableGroup _subscriptions = new();
    private bool _isRestartPending;
    private bool _isCompletionPending;

    public void Initialize()
    {
        signalBus.Subscribe<CampaignStateChangedSignal>(CampaignMissionSetState).AddTo(_subscriptions);
        signalBus.Subscribe<SceneLoadedSignal>(SceneLoaded).AddTo(_subscriptions);
        signalBus.Subscribe<LoginCompleteSignal>(LoginComplete).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteEndSignal>(OnCampaignMissionCompleted).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(RestartMission).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(RestartMission).AddTo(_subscriptions);
        signalBus.Subscribe<SetMissionCheatSignal>(SetMissionByCheat).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionSequenceFinishedSignal>(SideMissionFinished).AddTo(_subscriptions);
        signalBus.Subscribe<DistrictProgressionCounterExperienceEarnedSignal>(OnDistrictProgressionCounterExperienceEarned)
            .AddTo(_subscriptions);
        signalBus.Subscribe<EncounterCompletedSignal>(CheckSideMissionChainFinished).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void CampaignMissionSetState(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Ended)
        {
            windowProvider.GetScreen<BattleScreenViewModel>().Hide.Execute(null);
            return;
        }

        if (!gameFeaturesConfiguration.IsAutoTeleportToSideMissionEnabled)
        {
            experienceNotifications.ShowNotifications();
        }

        if (opening.IsOver)
        {
            navigator.Show<BattleScreenViewModel>();
        }
    }

    private void SceneLoaded()
    {
        if (opening.IsOver)
        {
            flows.Enqueue(PreparePlayerAndMission, "Starting the mission in a new scene");
            return;
        }

        // Only the player: the mission itself is started after the login.
        TechFunnelLogger.WriteEventOnes("SpawnPlayer.Begin");
        scenes.SpawnPlayer();
        TechFunnelLogger.WriteEventOnes("SpawnPlayer.End");
    }

    private void LoginComplete() => flows.Enqueue(StartFirstMission, "Starting the first mission");

    private void OnCampaignMissionCompleted(CampaignMissionCompleteEndSignal signal)
    {
        if (!campaignMissionDatabase.HasNextMissionInChain(signal.CompletedLevel))
        {
            interlude.TryBegin();
        }

        _isCompletionPending = true;
        flows.Enqueue(() => FinishMission(signal.CompletedLevel), $"Finishing campaign level {signal.CompletedLevel}");
    }

    private void RestartMission()
    {
        if (!_isRestartPending)
        {
            _isRestartPending = true;
            flows.Enqueue(Restart, "Restarting the mission");
        }
    }

    private void SetMissionByCheat(SetMissionCheatSignal signal) =>
        flows.Enqueue(() => JumpToMission(signal.NextCampaignLevel), $"Jumping to campaign level {signal.NextCampaignLevel}");

    private void OnDistrictProgressionCounterExperienceEarned(DistrictProgressionCounterExperienceEarnedSignal signal)
    {
        if (!interlude.IsActive)
        {
            return;
        }

        interlude.Collect(signal.ExperienceEarned);

        // Side missions and encounters are followed by the same check after their result screens.
        if (signal.ProgressionCounterId != SideProgressionCounterId && signal.ProgressionCounterId != EncounterProgressionCounterId)
        {
            CheckSideMissionChainFinished();
        }
    }

    private void CheckSideMissionChainFinished() => flows.Enqueue(InterruptSideMissions, "Returning to the campaign");

    private void SideMissionFinished() => flows.Enqueue(ContinueAfterSideMission, "Going on after a side mission");

    private async Task StartFirstMission()
    {
        await opening.Play(() => StartMission(moveToClosestMissionPoint: true));

        // The last run may have ended during the results that earned the way back.
        if (opening.IsOver)
        {
            await InterruptSideMissions();
            await ContinueAfterSideMission();
        }
    }

    private async Task InterruptSideMissions()
    {
        if (interlude.HasEnoughExperience)
        {
            interlude.Abandon();
            await ReturnToCampaign();
        }
    }

    private async Task ContinueAfterSideMission()
    {
        if (interlude.HasEnoughExperience)
        {
            await ReturnToCampaign();
        }
        else if (interlude.NeedsSelection)
        {
            interlude.ShowSelection();
        }
    }

    private async Task ReturnToCampaign()
    {
        interlude.End();
        await switchCutscene.PlayCutscene();
        await HandleCampaignMissionStart(campaignLevelProvider.CurrentLevel);
    }

    private async Task FinishMission(int level)
    {
        _isCompletionPending = false;
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Ended));
        signalBus.Fire(new DeactivateEnemyIndicatorsSignal());
        if (currentMissionInfoProvider.CurrentMissionInfo is { HasCompleteScreen: true })
        {
            await results.Show(
                () => campaignMissionChainFactory.Build(CampaignMissionChainType.PostBattle).Execute(), campaignMissionService.DestroyMission);
        }
        else
        {
            await campaignMissionChainFactory.Build(CampaignMissionChainType.Empty).Execute();
            await campaignMissionService.DestroyMission();
        }

        await StartNextMission(level + 1);
    }

    private Task StartNextMission(int campaignLevel) =>
        interlude.IsActive ? HandleSideMissionStart() : HandleCampaignMissionStart(campaignLevel);

    private Task HandleSideMissionStart() => StartMissionIn(scenes.OfSideMissions);

    private Task HandleCampaignMissionStart(int nextCampaignLevel) => StartMissionIn(scenes.Of(nextCampaignLevel));

    /// <summary>In another scene, the mission is started as soon as that is loaded.</summary>
    private Task StartMissionIn(SceneId scene) =>
        scenes.IsLoaded(scene) ? StartMission(moveToClosestMissionPoint: false) : scenes.Load(scene);

    private async Task Restart()
    {
        try
        {
            StopMission();
            await navigator.CoverScreen(windowProvider);
        }
        finally
        {
            _isRestartPending = false;
        }

        // The mission was completed during the fade. Replaying it would pay it twice, so the next one is restarted instead.
        if (_isCompletionPending)
        {
            RestartMission();
            return;
        }

        await campaignMissionService.ClearMission();
        interlude.Clear();
        interlude.ForgetChosenChain();
        await PreparePlayerAndMission();
    }

    private async Task JumpToMission(int campaignLevel)
    {
        ScreenHelper.SetActiveScreens(windowProvider, MissionScreensUtility.MakeVisibleMissionScreensConfig);
        StopMission();
        interlude.Clear();
        await campaignMissionService.DestroyMission();
        await StartNextMission(campaignLevel);
    }

    private void StopMission()
    {
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Ended));
        signalBus.Fire(new ClearMissionIndicatorsSignal());
    }

    private async Task PreparePlayerAndMission()
    {
        scenes.SpawnPlayer();
        await playerRepositioningService.MoveToClosestMissionPoint();
        signalBus.Fire(new PrepareCameraSignal());
        navigator.Show<BattleScreenViewModel>();
        await StartMission(moveToClosestMissionPoint: true);
    }

    private Task StartMission(bool moveToClosestMissionPoint) =>
        interlude.IsActive ? StartSideMission(moveToClosestMissionPoint) : StartCampaignMission(moveToClosestMissionPoint);

    private async Task StartSideMission(bool moveToClosestMissionPoint)
    {
        var hasQuestGiver = false;
        var isOpening = !opening.IsOver;
        if (isOpening)
        {
            // Camera and music hear of the login after this, and would undo what a side mission tells them at its start.
            await tasks.NextFrame();
        }

        if (!interlude.NeedsSelection)
        {
            hasQuestGiver = interlude.Resume(isOpening);
        }
        else if (!isOpening)
        {
            // Right after the login it waits until the loading screen and the day's announcements are over.
            interlude.ShowSelection();
        }

        if (!gameFeaturesConfiguration.IsAutoTeleportToSideMissionEnabled
            || (gameFeaturesConfiguration.IsAutoTeleportToQuestGiverEnabled && !hasQuestGiver))
        {
            var landing = MovePlayer(moveToClosestMissionPoint);
            if (isOpening)
            {
                // The camera was turned before he was.
                signalBus.Fire(new MissionPlacedSignal());
            }

            await landing;
        }
    }

    private async Task StartCampaignMission(bool moveToClosestMissionPoint)
    {
        // The player is moved first, and the camera with him: the city already shows while the mission is prepared.
        campaignMissionGenerator.GenerateIfNotExists();
        var landing = MovePlayer(moveToClosestMissionPoint);
        signalBus.Fire(new MissionPlacedSignal());
        await campaignMissionService.StartMission();
        await landing;
    }

    private Task MovePlayer(bool moveToClosestMissionPoint) => moveToClosestMissionPoint
        ? playerRepositioningService.MoveToClosestMissionPoint()
        : playerRepositioningService.TryToMoveToSpawnPoint();
}
