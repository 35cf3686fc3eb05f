using Skyline.Debugging;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Screens;
using Skyline.Services;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Units.Player;
using Skyline.Utilities;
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
    IStartupGuard startup,
    IGameStateRecovery recovery,
    SideMissionInterlude interlude,
    SwitchCutscenePlayer switchCutscene,
    ISideMissionDatabase sideMissionDatabase,
    ICampaignMissionDatabase campaignMissionDatabase,
    ICampaignLevelProvider campaignLevelProvider,
    ICampaignMissionGenerator campaignMissionGenerator,
    ICampaignMissionService campaignMissionService,
    ICurrentMissionInfoProvider currentMissionInfoProvider,
    ICampaignMissionChainFactory campaignMissionChainFactory,
    ISceneService sceneService,
    SceneLoader sceneLoader,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IHeroesSquadService heroesSquadService,
    IPlayerFactory playerFactory,
    IPlayerRepositioningService playerRepositioningService,
    INativeServicesInitializer nativeServicesInitializer,
    ITriggerableActionsQueueController triggerableActions,
    IProgressionExperienceNotificationService experienceNotifications,
    IGameFeaturesConfiguration gameFeaturesConfiguration) : IInitialize, IDisposable
{
    private static readonly ProgressionCounterId EncounterProgressionCounterId = new("EncounterProgressionCounter");

    private bool _isFirstEnter = true;
    private bool _isRestartPending;
    private bool _isCompletionPending;

    public void Initialize()
    {
        signalBus.Subscribe<CampaignStateChangedSignal>(CampaignMissionSetState);
        signalBus.Subscribe<SceneLoadedSignal>(SceneLoaded);
        signalBus.Subscribe<LoginCompleteSignal>(LoginComplete);
        signalBus.Subscribe<CampaignMissionCompleteEndSignal>(OnCampaignMissionCompleted);
        signalBus.Subscribe<RevivePlayerFailSignal>(RestartMission);
        signalBus.Subscribe<MissionRestartSignal>(RestartMission);
        signalBus.Subscribe<SetMissionCheatSignal>(SetMissionByCheat);
        signalBus.Subscribe<SideMissionSequenceFinishedSignal>(SideMissionFinished);
        signalBus.Subscribe<DistrictProgressionCounterExperienceEarnedSignal>(OnDistrictProgressionCounterExperienceEarned);
        signalBus.Subscribe<EncounterCompletedSignal>(CheckSideMissionChainFinished);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<CampaignStateChangedSignal>(CampaignMissionSetState);
        signalBus.Unsubscribe<SceneLoadedSignal>(SceneLoaded);
        signalBus.Unsubscribe<LoginCompleteSignal>(LoginComplete);
        signalBus.Unsubscribe<CampaignMissionCompleteEndSignal>(OnCampaignMissionCompleted);
        signalBus.Unsubscribe<RevivePlayerFailSignal>(RestartMission);
        signalBus.Unsubscribe<MissionRestartSignal>(RestartMission);
        signalBus.Unsubscribe<SetMissionCheatSignal>(SetMissionByCheat);
        signalBus.Unsubscribe<SideMissionSequenceFinishedSignal>(SideMissionFinished);
        signalBus.Unsubscribe<DistrictProgressionCounterExperienceEarnedSignal>(OnDistrictProgressionCounterExperienceEarned);
        signalBus.Unsubscribe<EncounterCompletedSignal>(CheckSideMissionChainFinished);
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

        if (!_isFirstEnter)
        {
            navigator.Show<BattleScreenViewModel>();
        }
    }

    private void SceneLoaded()
    {
        if (!_isFirstEnter)
        {
            flows.Enqueue(PreparePlayerAndMission, "Starting the mission in a new scene");
            return;
        }

        // Only the player: the mission itself is started after the login.
        TechFunnelLogger.WriteEventOnes("SpawnPlayer.Begin");
        playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
        TechFunnelLogger.WriteEventOnes("SpawnPlayer.End");
    }

    private void LoginComplete() => flows.Enqueue(() => startup.Watch(StartFirstMission), "Starting the first mission");

    private void OnCampaignMissionCompleted(CampaignMissionCompleteEndSignal signal)
    {
        if (!campaignMissionDatabase.HasNextMissionInChain(signal.CompletedLevel))
        {
            interlude.Begin();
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

        // These two are checked after their result screens.
        if (signal.ProgressionCounterId != SideMissionInterlude.MissionCounterId && signal.ProgressionCounterId != EncounterProgressionCounterId)
        {
            CheckSideMissionChainFinished();
        }
    }

    private void CheckSideMissionChainFinished() => flows.Enqueue(InterruptSideMissions, "Returning to the campaign");

    private void SideMissionFinished() => flows.Enqueue(ContinueAfterSideMission, "Going on after a side mission");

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

    private async Task StartFirstMission()
    {
        TechFunnelLogger.WriteEventOnes("StartMission.Begin");
        await StartMission(moveToClosestMissionPoint: true);
        TechFunnelLogger.WriteEventOnes("StartMission.End");
        if (startup.HasFailed)
        {
            return;
        }

        nativeServicesInitializer.InitializeServices();
        Analytics.GameLoaded();
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).UpdateProgress.Execute(1f, 0f, 0f);
        await tasks.NextFrame();
        await triggerableActions.Trigger(TriggerableActionTriggerType.GameLoaded);
        navigator.Show<BattleScreenViewModel>();
        _isFirstEnter = false;
        if (interlude.NeedsSelection)
        {
            interlude.ShowSelection();
        }

        recovery.KeepAsLastGoodCopy();
        TechFunnelLogger.WriteEventOnes("GameLoaded");
    }

    private async Task FinishMission(int level)
    {
        _isCompletionPending = false;
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Ended));
        signalBus.Fire(new DeactivateEnemyIndicatorsSignal());
        await (currentMissionInfoProvider.CurrentMissionInfo is { HasCompleteScreen: true }
            ? results.Show(() => campaignMissionChainFactory.Build(CampaignMissionChainType.PostBattle).Execute())
            : campaignMissionChainFactory.Build(CampaignMissionChainType.Empty).Execute());
        await RequestNextCampaignMission(level + 1);
    }

    private async Task RequestNextCampaignMission(int nextCampaignLevel)
    {
        await campaignMissionService.DestroyMission();
        await (interlude.IsActive ? HandleSideMissionStart() : HandleCampaignMissionStart(nextCampaignLevel));
    }

    private Task HandleSideMissionStart() => sceneService.CurrentSceneId != sideMissionDatabase.DefaultScene
        ? LoadMissionScene(sideMissionDatabase.DefaultScene)
        : StartMission(moveToClosestMissionPoint: false);

    private Task HandleCampaignMissionStart(int nextCampaignLevel) => sceneService.IsNeedReload(nextCampaignLevel)
        ? LoadMissionScene(sceneService.GetCampaignMissionSceneId(nextCampaignLevel))
        : StartMission(moveToClosestMissionPoint: false);

    private async Task LoadMissionScene(SceneId sceneId)
    {
        signalBus.Fire(new ClearMissionIndicatorsSignal());
        await navigator.CoverScreen(windowProvider);
        playerFactory.DestroyPlayer(resetCamera: true);
        signalBus.Fire(new CampaignMissionReloadSceneSignal());
        await sceneLoader.Load(sceneId, reloadCurrentScene: true);
    }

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
        await RequestNextCampaignMission(campaignLevel);
    }

    private void StopMission()
    {
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Ended));
        signalBus.Fire(new ClearMissionIndicatorsSignal());
    }

    private async Task PreparePlayerAndMission()
    {
        playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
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
        if (!interlude.NeedsSelection)
        {
            hasQuestGiver = interlude.Resume(_isFirstEnter);
        }
        else if (!_isFirstEnter)
        {
            // After the login it has to wait for the loading screen and the day's announcements.
            interlude.ShowSelection();
        }

        if (!gameFeaturesConfiguration.IsAutoTeleportToSideMissionEnabled
            || (gameFeaturesConfiguration.IsAutoTeleportToQuestGiverEnabled && !hasQuestGiver))
        {
            await MovePlayer(moveToClosestMissionPoint);
        }
    }

    private async Task StartCampaignMission(bool moveToClosestMissionPoint)
    {
        // The player is moved first: the start aims the camera from where he stands.
        campaignMissionGenerator.GenerateIfNotExists();
        var landing = MovePlayer(moveToClosestMissionPoint);
        await campaignMissionService.StartMission();
        await landing;
    }

    private Task MovePlayer(bool moveToClosestMissionPoint) => moveToClosestMissionPoint
        ? playerRepositioningService.MoveToClosestMissionPoint()
        : playerRepositioningService.TryToMoveToSpawnPoint();
}
