using System.Collections;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Units.Creation;
using Skyline.Utilities.Coroutines;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Dialogue;

/// <summary>Places a unit and waits until the player has talked to it and accepted. The unit stays until the phase is cleared.</summary>
public sealed class AcceptDialogPhase(
    AcceptDialogPhaseConfig config, SignalBus signalBus, IUnitFactory unitFactory, ISpawnPointsProvider spawnPoints, TaskPump tasks)
    : AbstractPhase<AcceptDialogPhaseConfig>(config)
{
    private readonly CoroutineContainer _autoStart = new();
    private readonly DisposableGroup _subscriptions = new();
    private UnitInteractionController? _controller;
    private bool _isMissionAccepted;
    private bool _isIndicatorSpawned;

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    private bool IsSettled => _isMissionAccepted || Config.CompleteOnDialogueFinish;

    public override IEnumerator Clear()
    {
        StopListening();
        if (_controller is { } controller)
        {
            if (_isIndicatorSpawned)
            {
                signalBus.Fire(new OnBeginDestroyInteractableObjectSignal(controller));
            }

            controller.Unit.Body.Destroy();
        }

        _controller = null;
        _isIndicatorSpawned = false;
        _isMissionAccepted = false;
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter()
    {
        var point = spawnPoints.Get(Config.UnitPosition);
        var unit = unitFactory.SpawnPlayerCompanion(Config.DialogueUnit, point.Position, point.Rotation);
        unit.IsActive = true;
        _controller = unit.Body.Transform!.Require<UnitInteractionController>();
        _controller.SetConfiguration(Config.Interaction);
        _controller.Detector.SetRadius(Config.InteractionAreaRadius);
        signalBus.Subscribe<AcceptMissionInDialogueSignal>(OnMissionAccepted).AddTo(_subscriptions);
        signalBus.Subscribe<InteractionWithObjectSignal>(OnInteraction).AddTo(_subscriptions);
        if (Config.AutoStartDialogue)
        {
            _autoStart.Start(TalkAtOnce(_controller));
        }
        else
        {
            WaitForPlayer(_controller);
        }
    }

    protected override void OnExit()
    {
        StopListening();
        if (Config.ExitPhaseInteraction is { } closing && _controller is { IsAlive: true } controller)
        {
            controller.SetConfiguration(closing);
            controller.SetInteractionState(false);
            tasks.Run(controller.StartInteraction(), "The closing actions of a dialogue");
        }
    }

    private IEnumerator TalkAtOnce(UnitInteractionController controller)
    {
        yield return controller.StartInteraction();
        if (IsSettled)
        {
            Finish();
        }
        else
        {
            WaitForPlayer(controller);
        }
    }

    private void WaitForPlayer(UnitInteractionController controller)
    {
        controller.SetInteractionState(true);
        tasks.Run(controller.StartIdle(), "The idle actions of a dialogue");
        _isIndicatorSpawned = true;
        signalBus.Fire(new OnSpawnedInteractableObjectSignal(controller, Config.IndicatorType));
    }

    private void OnMissionAccepted() => _isMissionAccepted = true;

    private void OnInteraction(InteractionWithObjectSignal signal)
    {
        if (signal.State == InteractionState.Complete && IsSettled)
        {
            Finish();
        }
    }

    private void Finish()
    {
        _controller!.DisableIdleActions();
        _controller.SetInteractionState(false);
        StopListening();
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }

    private void StopListening()
    {
        _autoStart.Stop();
        _subscriptions.Dispose();
    }
}
