using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Pathing;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Missions.Flow;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Missions;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Defence;

/// <summary>An ally walks to a device and decodes it while endless waves attack. It is won by time, and lost when she falls.</summary>
public sealed class DefendUnitPhase(
    DefendUnitPhaseConfig config,
    SignalBus signalBus,
    IUnitFactory unitFactory,
    ISpawnPointsProvider spawnPoints,
    IWindowProvider windowProvider,
    IBotTargetsStorage botTargets,
    IBotsBrainConfigStorage brainConfigs,
    IPlayerProvider playerProvider,
    IActiveEnemyProvider activeEnemyProvider,
    IAssetDatabase assetDatabase) : AbstractPhase<DefendUnitPhaseConfig>(config)
{
    private const float BattleDelay = 1f;
    private const float HidePopupDelay = 2f;

    /// <summary>Metres from her work place, enough for the broadest hero to stand between.</summary>
    private const float NearWork = 1.5f;

    /// <summary>Seconds for which she tries to get past somebody who stands there. Unhindered, she is there sooner.</summary>
    private const float MaxHoldUp = 0.25f;

    private readonly CoroutineContainer _sequence = new();
    private readonly CoroutineContainer _hidePopup = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly DisposableGroup _talkSubscriptions = new();
    private IUnit? _objectToSave;
    private IDisposable? _healthListener;
    private DefendObjectMissionPopupViewModel? _defendPopup;
    private UnitInteractionController _interactionController = null!;
    private bool _isMissionAccepted;
    private bool _isTimerPaused;

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        OnExit();
        _hidePopup.Stop();
        if (_objectToSave is { IsExist: true } ally)
        {
            signalBus.Fire(new OnBeginDestroyInteractableObjectSignal(_interactionController));
            brainConfigs.ResetConfig(ally);
            botTargets.Remove(ally);
            ally.CombatManager.InterruptAll();
            ally.Body.Destroy();
        }

        _objectToSave = null;
        HidePopup();
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        _defendPopup = windowProvider.GetPopup<DefendObjectMissionPopupViewModel>(asSingle: true);
        _defendPopup.Hide.Execute(null);
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter()
    {
        _isMissionAccepted = _isTimerPaused = false;
        playerProvider.Subscribe<UnitDeathSignal>(PauseFight);
        signalBus.Subscribe<CampaignMissionContinueSignal>(RestoreFight).AddTo(_subscriptions);

        var point = spawnPoints.Get(Config.DefentUnitInitialPosition);
        var ally = _objectToSave = unitFactory.SpawnPlayerCompanion(Config.UnitToDefend, point.Position, point.Rotation);
        ally.State.InitHealthLimit(Config.DefendUnitHealth);
        ally.State.AttractivenessAsTarget = Config.TargetAttractiveness;
        ally.IsActive = true;
        Config.ObjectActionLookTarget.IsActive = true;

        _interactionController = ally.Body.Transform!.Require<UnitInteractionController>();
        InitializeInteractions(Config.InteractionBeginMission, isInteractable: !Config.SkipAcceptDialog);
        if (Config.SkipAcceptDialog)
        {
            StartYlvraMovement();
            return;
        }

        signalBus.Subscribe<AcceptMissionInDialogueSignal>(AcceptMission).AddTo(_talkSubscriptions);
        signalBus.Subscribe<InteractionWithObjectSignal>(InteractionWithObject).AddTo(_talkSubscriptions);
    }

    protected override void OnExit()
    {
        _sequence.Stop();
        _healthListener?.Dispose();
        _healthListener = null;
        playerProvider.Unsubscribe<UnitDeathSignal>(PauseFight);
        _subscriptions.Dispose();
        _talkSubscriptions.Dispose();
    }

    private void InitializeInteractions(UnitInteractionConfiguration configuration, bool isInteractable)
    {
        _interactionController.SetConfiguration(configuration);
        _interactionController.Detector.SetRadius(Config.InteractionAreaRadius);
        _interactionController.SetInteractionState(isInteractable);
        Runtime.Current.Tasks.Run(_interactionController.StartIdle(), "The ally's idle actions");
        if (isInteractable)
        {
            signalBus.Fire(new OnSpawnedInteractableObjectSignal(_interactionController, IndicatorType.SideMissionProtection));
        }
    }

    private void AcceptMission() => _isMissionAccepted = true;

    private void InteractionWithObject(InteractionWithObjectSignal signal)
    {
        if (signal.State == InteractionState.Complete && _isMissionAccepted)
        {
            StartYlvraMovement();
        }
    }

    private void StartYlvraMovement()
    {
        _interactionController.DisableIdleActions();
        _interactionController.SetInteractionState(false);
        _talkSubscriptions.Dispose();
        _sequence.Start(Defend(_objectToSave!));
    }

    private IEnumerator Defend(IUnit ally)
    {
        yield return MoveToActionPosition(ally);

        ally.CombatManager.ActiveSkills.Add(Config.YlvraDecodingSkill).Use(ButtonState.None);
        yield return Wait.Seconds(ally.Animator.GetDuration(Config.YlvraDecodingSkill.BeginAnimation) + BattleDelay);

        StartBattle(ally);
        for (var elapsed = 0f; elapsed <= Config.DefendDuration;)
        {
            yield return null;
            elapsed += _isTimerPaused ? 0f : Runtime.Current.Clock.FrameTime;
            _defendPopup!.TimeLeft.Value = MathF.Min(elapsed, Config.DefendDuration);
        }

        UnitUtils.MadeInvulnerable(ally);
        StopBattle();
        ally.CombatManager.InterruptAll();
        yield return playerProvider.UntilHeroStands();
        yield return PlayFinalDialogue();

        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }

    private IEnumerator MoveToActionPosition(IUnit ally)
    {
        var (movement, place, heldUp) = (new NavMeshMovement(ally), Config.ObjectActionPosition.Position, 0f);
        while (!movement.Move(place, isRun: true) && heldUp < MaxHoldUp)
        {
            heldUp += Vector3.Distance(ally.Body.Position, place) < NearWork ? Runtime.Current.Clock.FrameTime : 0f;
            yield return null;
        }

        movement.StopMovement();
        ally.Movement.LookAtTarget(Config.ObjectActionLookTarget.Position, true);
    }

    private void StartBattle(IUnit ally)
    {
        brainConfigs.SetConfigForTarget(ally, Config.TargetBrainConfig);
        botTargets.Add(ally);
        _healthListener = ally.Health.ReactiveHealth.SubscribeEachFrame(HandleHealthUpdate);

        var popup = _defendPopup!;
        popup.Duration.Value = Config.DefendDuration;
        popup.TimeLeft.Value = 0f;
        popup.Health.Value = popup.MaxHealth.Value = Config.DefendUnitHealth;
        popup.DefendMissionActivated.Value = true;
        popup.ProgressLabelKey.Value = Config.LocalizedProgressLabel.ToString();
        popup.UnitName.Value = Config.LocalizedUnitName.ToString();
        popup.UnitImage.Value = assetDatabase.GetSprite(Config.UnitSprite);
        popup.TryShow.Execute(null);
        signalBus.Fire(new StartInfinityWavesSignal());
    }

    private void StopBattle()
    {
        signalBus.Fire(new StopInfinityWavesSignal());
        _hidePopup.Start(CoroutineExtention.WaitAndStart(HidePopupDelay, HidePopup));
    }

    /// <summary>Also deactivates the popup, or it would come back with the rest of the HUD before the mission is cleared.</summary>
    private void HidePopup()
    {
        _defendPopup?.DefendMissionActivated.Value = false;
        _defendPopup?.Hide.Execute(null);
    }

    private void HandleHealthUpdate(int health)
    {
        _defendPopup!.Health.Value = health;
        if (health < 1)
        {
            _sequence.Stop();
            State = MissionState.CompleteWithFail;
            StopBattle();
            CompletePhase();
        }
    }

    private IEnumerator PlayFinalDialogue()
    {
        Config.ObjectActionLookTarget.IsActive = false;
        InitializeInteractions(Config.InteractionCompleteMission, isInteractable: false);
        var talk = _interactionController.StartInteraction();
        Runtime.Current.Tasks.Run(talk, "The ally's last talk");
        while (!talk.IsCompleted)
        {
            yield return null;
        }
    }

    private void PauseFight() => SetFightPaused(true);

    private void RestoreFight() => SetFightPaused(false);

    private void SetFightPaused(bool isPaused)
    {
        _isTimerPaused = isPaused;
        foreach (var enemy in activeEnemyProvider.ActiveEnemy)
        {
            enemy.EnableAI = !isPaused;
        }
    }
}
