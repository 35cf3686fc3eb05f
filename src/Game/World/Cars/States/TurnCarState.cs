using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.World.Cars.States;

/// <summary>Crosses from the end of a lane to the start of the next, giving way to whatever is in the crossing.</summary>
public sealed class TurnCarState(CarContext context) : AbstractCarState(context)
{
    private const float SameDirectionAngle = 45f;

    /// <summary>Enough to stop in, at the speed of a turn.</summary>
    private const float CurveLookAhead = 1.2f;

    private readonly Collider[] _found = new Collider[8];
    private Vector3 _nextTargetPosition;
    private double _lastFreeMovementTime;
    private double _startTime;

    private bool IsAllowedAccelerate => (IsPushingOn && !IsAnybodyOnCurve())
        || (Now >= _startTime && !IsCarStopping && !State.Detectors.HasObstacleAhead);

    /// <summary>Where most exits are closed, a car may have to turn across the lanes beside it.</summary>
    private bool WouldCutOff => State.CurrentSignal switch
    {
        SignalType.Right when State.CurrentLane < State.CurrentRoad.Lanes.Count - 1 =>
            DetectObstacle(State.Detectors.RightLane, withParked: false),
        SignalType.Left when State.CurrentLane > 0 => DetectObstacle(State.Detectors.LeftLane, withParked: false),
        _ => false,
    };

    public override void Enter()
    {
        var (lane, next) = (State.CurrentRoad.GetLane(State.CurrentLane), State.NextRoad!.GetLane(State.NextLane));
        MoveDistance = 0f;
        _nextTargetPosition = next.Input;
        _lastFreeMovementTime = Now;
        State.ForceTurn = false;
        State.ReachOutputPoint = false;
        State.CurrentSignal = State.NextSignal;
        _startTime = WouldCutOff ? Now + Configuration.ForceLeaveObstacleDelay : Now;
        State.Detectors.ResetForward();
        switch (State.NextSignal)
        {
            case SignalType.Right:
                State.Detectors.LeftForward.IsActive = true;
                WheelRotator.TurnRight();
                break;
            case SignalType.Left:
                State.Detectors.RightForward.IsActive = true;
                WheelRotator.TurnLeft();
                break;
            default:
                State.Detectors.Forward.IsActive = true;
                break;
        }

        CarCurveBuilderUtility.BuildPath(State, lane, next, State.Position.WithY(lane.Output.Y), _nextTargetPosition);
    }

    public override void OnUpdate() => MoveAlongCurve(_nextTargetPosition, IsAllowedAccelerate && !IsNearPursued);

    public override void OnFixedUpdate()
    {
        if (Now < _startTime && !WouldCutOff)
        {
            _startTime = Now;
        }

        if (IsAnybodyOnCurve())
        {
            Brake();
        }

        UpdateObstaclesState();
        if (!HasCarForward(out _, out var ahead, Configuration.CarLayers) && !State.Detectors.HasObstacleAhead)
        {
            State.CachedMaxVelocity = 0f;
            _lastFreeMovementTime = Now;
        }

        if (ahead?.State is not { } other)
        {
            return;
        }

        var isSameWay = Maths.Angle(other.Body.Forward, State.Body.Forward) < SameDirectionAngle;
        if ((isSameWay && other.CurrentRoad != State.NextRoad) || other.CurrentLane == State.CurrentLane)
        {
            State.CachedMaxVelocity = other.Velocity;
        }

        // A queue is no deadlock: pushing on would only drive into it.
        var isQueue = !other.IsCrashed && (other.CurrentRoad == State.CurrentRoad || other.CurrentRoad == State.NextRoad);
        if (!isQueue && Now - _lastFreeMovementTime > Configuration.ForceLeaveObstacleDelay)
        {
            State.ForceMoveCompleteTime = Now + Configuration.DurationObstacleLeave;
        }
    }

    public override void Exit()
    {
        WheelRotator.TurnBack();
        State.CurrentSignal = SignalType.None;
        State.NextSignal = GetNextSignal();
        State.Detectors.ResetForward();
    }

    protected override float GetMaxSpeed(float distanceToNextPoint) =>
        State.CurrentSignal == SignalType.None ? Configuration.MaxSpeed : Configuration.TurnMaxSpeed;

    /// <summary>In a turn the front swings over whoever stands beside it, and into the queue that it joins, where no ray looks.</summary>
    private bool IsAnybodyOnCurve()
    {
        var distance = MoveDistance + CurveLookAhead;
        var (direction, length) = (State.TurnPath.DirectionAt(distance), State.DistanceTo(State.RaycastAnchor.Position));
        if (direction.IsZero())
        {
            return false;
        }

        var count = Physics.OverlapBox(
            State.TurnPath.PointAt(distance) + direction * (length / 2f) + Maths.Up * 0.5f,
            new Vector3(2f * Configuration.RaySphereRadius, 0.5f, length),
            Maths.LookRotation(direction),
            Configuration.ObstaclesLayers & (Configuration.PeopleLayers | Configuration.CarLayers),
            _found);
        foreach (var collider in _found.AsSpan(0, count))
        {
            if (collider.Object.Get<CarController>()?.State is not { } other
                || (!other.IsCrashed && other.CurrentRoad == State.NextRoad && other.CurrentLane == State.NextLane))
            {
                return true;
            }
        }

        return false;
    }
}
