using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Guidance.Actions;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Services.Notifications;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Units.Player;

namespace Skyline.Missions.Flow.Campaign;

/// <inheritdoc cref="ICampaignMissionService"/>
public sealed class CampaignMissionService(
    SignalBus signalBus,
    TaskPump tasks,
    ICharacterSkillService characterSkillService,
    ICharacterService characterService,
    IHeroesSquadService squad,
    IMissionLoopFactory missionLoopFactory,
    IMissionsStructureConstructor missionsStructureConstructor,
    IRotationInput rotationInput,
    IInputManager inputManager,
    IPlayerProvider playerProvider,
    ICampaignService campaignService,
    ICampaignLevelProvider campaignLevelProvider,
    ICampaignMissionInfoProvider missionInfoProvider,
    ICampaignMissionGenerator missionGenerator,
    ICutsceneManager cutsceneManager,
    TutorialController tutorialController,
    ITriggerableActionsQueueController triggerableActions) : ICampaignMissionService, ICampaignMissionLoopProvider, IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private bool _isPlaying;

    public IMissionLoop? CurrentMissionLoop { get; private set; }

    private IUnit Player => playerProvider.Player!;

    public void Initialize() => signalBus.Subscribe<CompleteCampaignLevelCheatSignal>(CompleteByCheats).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    public async Task StartMission()
    {
        missionGenerator.GenerateIfNotExists();
        var mission = missionInfoProvider.CurrentMissionInfo!;
        var loop = CurrentMissionLoop = missionLoopFactory.Create(mission);
        await loop.Prepare();
        signalBus.Fire(new CampaignMissionPreparedSignal());

        rotationInput.Swipe.Value = Vector2.Zero;
        _isPlaying = true;
        loop.OnComplete += HandleMissionLoopComplete;
        loop.RestartTimer();
        loop.Play();
        await tasks.NextFrame();

        Player.Input.EnableInput(true);
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Started));
        signalBus.Fire(new StartMissionAnalyticsSignal());
        signalBus.Fire(new ShowMissionMessageSignal());
        await triggerableActions.Trigger(TriggerableActionTriggerType.CampaignMissionStart);
        tutorialController.IsFreePlayTutorialActive = true;
        if (mission.ShowMissionIndicator)
        {
            signalBus.Fire(new ShowMissionIndicatorSignal(mission));
        }
    }

    public async Task ClearMission()
    {
        await Remove(missionInfoProvider.CurrentMissionInfo);

        // What this try has broken or used up has to be whole again in the next.
        missionGenerator.Renew();
    }

    public Task DestroyMission()
    {
        var mission = missionInfoProvider.CurrentMissionInfo;
        missionGenerator.Reset();
        return Remove(mission);
    }

    private async Task Remove(IMissionInfo? mission)
    {
        if (mission is not null)
        {
            signalBus.Fire(new HideMissionIndicatorSignal(mission.MissionStartPoint.ToString()));
        }

        _isPlaying = false;
        if (CurrentMissionLoop is { } loop)
        {
            loop.OnComplete -= HandleMissionLoopComplete;
            await loop.Clear();
        }

        CurrentMissionLoop = null;
        signalBus.Fire(new CampaignMissionClearedSignal());
        squad.RemoveLentMembers();
        characterSkillService.RemoveAllTemporary();
        characterService.RemoveAllTemporary();
        inputManager.ReleaseButtons();
        inputManager.SetActive(false);
        NotificationManager.Restart();
        if (mission is not null)
        {
            missionsStructureConstructor.DestroyMission(mission.MissionEnvironmentId);
        }
    }

    private void HandleMissionLoopComplete()
    {
        // A forced completion leaves the current phase running, which could complete the loop and pay the reward again.
        _isPlaying = false;
        CurrentMissionLoop!.OnComplete -= HandleMissionLoopComplete;

        tutorialController.IsFreePlayTutorialActive = false;
        Player.Events.Fire(new PlayerDisableSignal());
        Player.Input.EnableInput(false);
        var level = campaignLevelProvider.CurrentLevel;
        signalBus.Fire(new CampaignMissionCompleteStartSignal(level));
        signalBus.Fire(new StopMissionAnalyticsSignal());
        MoveForwardCampaignMission();
        signalBus.Fire(new CampaignMissionCompleteEndSignal(level));
    }

    private void MoveForwardCampaignMission()
    {
        if (CurrentMissionLoop!.State == MissionState.CompleteWithSuccess)
        {
            campaignService.CompleteLevel();
        }
        else
        {
            campaignService.FailLevel();
        }
    }

    private void CompleteByCheats() => tasks.Run(CompleteAfterTalk(CurrentMissionLoop), "Completing the mission by cheat");

    /// <summary>Waits for the end of a talk, because only its own last steps give back the camera, the controls and the HUD.</summary>
    private async Task CompleteAfterTalk(IMissionLoop? loop)
    {
        while (IsRunning() && playerProvider.IsHeroTalking())
        {
            await tasks.NextFrame();
        }

        if (IsRunning())
        {
            // The phase is left first, or a talk that is about to begin would open over the results.
            loop!.CompleteWithoutPostBattleScreen();
            cutsceneManager.DestroyCutscene();
            loop.Complete();
        }

        bool IsRunning() => _isPlaying && loop == CurrentMissionLoop;
    }
}
