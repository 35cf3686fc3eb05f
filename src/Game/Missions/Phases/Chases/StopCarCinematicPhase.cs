using System.Collections;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Guidance.QuickTimeEvents;
using Skyline.Presentation.Webs;
using Skyline.Services.Reporting;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Units.Props;
using Skyline.Utilities.Coroutines;
using Skyline.World.Cars;
using Skyline.World.Cars.Parts;

namespace Skyline.Missions.Phases.Chases;

/// <summary>The hero jumps off the fleeing car and holds it on two strands, while a quick-time event decides whether it stops.</summary>
public sealed class StopCarCinematicPhase(
    StopCarCinematicPhaseConfig config,
    IQuickTimeEventFactory qteFactory,
    IMissionCarsRepository cars,
    ICarTrafficService traffic,
    IWebSpawner webSpawner,
    IPlayerProvider playerProvider,
    SignalBus signalBus) : AbstractPhase<StopCarCinematicPhaseConfig>(config)
{
    /// <summary>Metres from the player at which a stopped car is removed.</summary>
    private const float DistanceToDestroy = 90f;

    private readonly CoroutineContainer _cinematic = new();
    private readonly CoroutineContainer _positionControl = new();
    private readonly List<IWebRenderer> _webRenderers = [];
    private IQuickTimeEvent? _qte;
    private IDisposable? _qteProgressListener;
    private ICar _car = null!;
    private int _qteButtonTaps;
    private float _previousQTEValue;

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => true;

    private IUnit Player => playerProvider.Player!;

    public override IEnumerator Clear()
    {
        yield return null;
        Reset();
        State = MissionState.Initialization;
    }

    protected override IReadOnlyDictionary<string, object> GetPhaseDetails() =>
        new Dictionary<string, object> { ["QTEButtonTaps"] = _qteButtonTaps };

    protected override IEnumerator OnPrepare()
    {
        StopQte();
        _qte = qteFactory.Create(Config.StopCarQTE);
        _qte.OnComplete += QteComplete;
        _qte.OnFailed += QteFailed;
        yield return null;
        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        _qteButtonTaps = 0;
        _car = cars.HidingFromChaseCar!;
        _cinematic.Start(CinematicLoop());
    }

    protected override void OnExit() => Reset();

    private IEnumerator CinematicLoop()
    {
        Player.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        Player.Animator.ResetAllTriggers();

        var ride = new CarRide(Player, _car);
        yield return ride.TurnPlayerToCarForward(Config.SitOnCarDuration);

        Player.State.Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        Player.Animator.RegisterAnimatorEvent(HandleAnimation);
        var jumpDuration = Player.Animator.SetTrigger(Config.JumpFromCarAnimation);
        _positionControl.Start(ride.ControlPlayerPosition(jumpDuration, Config.JumpHeight, Config.HoldDistance));
        yield return Wait.Seconds(jumpDuration);
        Player.Animator.UnregisterAnimatorEvent(HandleAnimation);

        Player.Animator.SetTrigger(Config.StopCarIdleAnimation);
        _previousQTEValue = _qte!.Progress.Value;
        _qteProgressListener = _qte.Progress.SubscribeEachFrame(QteUpdateProgress);
        _qte.Start();
    }

    private void HandleAnimation(string eventName)
    {
        if (!_car.IsExist || _car.State.Body.Get<CarWebShootTargetsComponent>() is not { } doors)
        {
            return;
        }

        if (eventName == Config.WebSpawnLeftEvent)
        {
            ShootWeb(HumanBone.LeftHand, doors.LeftDoor);
        }

        if (eventName == Config.WebSpawnRightEvent)
        {
            ShootWeb(HumanBone.RightHand, doors.RightDoor);
        }
    }

    private void ShootWeb(HumanBone hand, SceneObject door)
    {
        var web = webSpawner.Spawn();
        web.Shoot(Player.Animator.GetBone(hand)!, door);
        _webRenderers.Add(web);
    }

    private void QteUpdateProgress(float progress)
    {
        _qteButtonTaps += progress > _previousQTEValue ? 1 : 0;
        _car.State.StopForce = _previousQTEValue = progress;
    }

    private void QteComplete()
    {
        StopQte();
        foreach (var car in cars.MissionCars)
        {
            car.State.Velocity = 0f;
            car.State.IsCrashed = true;
            car.State.Body.Add<CarByDistanceDestroyer>().Initialize(DistanceToDestroy, playerProvider, car, traffic, cars);
        }

        State = MissionState.CompleteWithSuccess;
        _cinematic.Start(SuccessLoop());
    }

    private IEnumerator SuccessLoop()
    {
        _car.State.StopForce = 1f;
        _positionControl.Stop();
        yield return UnitUtils.StartTrigger(Player, Config.StopCarSuccessAnimation);
        RemoveWeb();
        EndCinematic();
        CompletePhase();
    }

    private void QteFailed()
    {
        StopQte();
        State = MissionState.CompleteWithFail;
        _cinematic.Start(FailedLoop());
    }

    private IEnumerator FailedLoop()
    {
        _car.State.StopForce = 0f;
        _positionControl.Stop();
        RemoveWeb();
        yield return UnitUtils.StartTrigger(Player, Config.StopCarFailAnimation);
        EndCinematic();
        signalBus.Fire(new AnalyticEventSignal(LevelPlayAction.Fail, ""));
        CompletePhase();
    }

    private void EndCinematic()
    {
        Player.Animator.ResetAllTriggers();
        Player.Events.Fire(new CinematicSetStateSignal(CinematicType.ChaseCarMission, false));
    }

    private void StopQte()
    {
        _qteProgressListener?.Dispose();
        _qte?.Stop();
        _qte?.Dispose();
        _qte = null;
        _qteProgressListener = null;
    }

    private void RemoveWeb()
    {
        _webRenderers.ForEach(static web => web.Destroy());
        _webRenderers.Clear();
    }

    private void Reset()
    {
        if (playerProvider.IsPlayerExist)
        {
            // The hold loops until another clip replaces it.
            if (State == MissionState.InProgress)
            {
                Player.Animator.InterruptToIdle();
            }

            Player.Events.Fire(new CinematicSetStateSignal(CinematicType.ChaseCarMission, false));
            Player.Animator.AnimatorEvent("DisableCamera");
            Player.Animator.UnregisterAnimatorEvent(HandleAnimation);
            Player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        }

        _positionControl.Stop();
        _cinematic.Stop();
        RemoveWeb();
        StopQte();
    }
}
