using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Utilities.StateMachines;
using Skyline.World.Cars.Parts;
using Skyline.World.Roads;

namespace Skyline.World.Cars.States;

/// <summary>The driving that all states share: speed, steering, curves, rays and the choice of the next road.</summary>
public abstract class AbstractCarState(CarContext context) : IBaseState
{
    private const float HalfLane = 1.5f;

    /// <summary>Nearer than this, a car beside this one would be in the way of its change of lanes.</summary>
    private const float PassingDistance = 8f;

    protected ICar Car { get; } = context.Car;

    protected CarState State { get; } = context.Car.State;

    protected CarConfiguration Configuration { get; } = context.Car.Configuration;

    protected WheelRotator WheelRotator { get; } = context.Wheels;

    protected IRoadsSystemService Roads { get; } = context.Roads;

    /// <summary>Seconds of straight driving in this state.</summary>
    protected float MoveDuration { get; set; }

    /// <summary>Metres travelled along the current curve.</summary>
    protected float MoveDistance { get; set; }

    protected static PhysicsWorld Physics => Runtime.Current.Physics;

    protected static double Now => Runtime.Current.Clock.GameTime;

    protected bool IsCarStopping => Now - State.StopBeginningTime <= Configuration.MinimalStopDuration;

    /// <summary>A car that breaks a deadlock drives on whatever its rays report, but not over people.</summary>
    protected bool IsPushingOn => Now < State.ForceMoveCompleteTime && !HasPersonForward(out _);

    protected bool IsSignalling => State.NextSignal != SignalType.None || State.CurrentSignal != SignalType.None;

    protected float? DistanceToPursued =>
        State.PursuedCar is { } pursued ? Vector3.Distance(State.Position, pursued.State.Position) : null;

    /// <summary>A pursuer sees no cars, so it must stop this far behind the one that it follows.</summary>
    protected bool IsNearPursued => DistanceToPursued <= Configuration.PursuedDistance.X;

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    private Vector3 Forward => Vector3.Transform(Maths.Forward, State.Rotation);

    public virtual void Enter()
    {
    }

    public virtual void Exit()
    {
    }

    public virtual void OnUpdate()
    {
    }

    public virtual void OnFixedUpdate()
    {
    }

    protected virtual float GetMaxSpeed(float distanceToNextPoint) =>
        State.Parking || (distanceToNextPoint <= Configuration.DistanceToBreakSpeedOnTurn && IsSignalling)
            ? Configuration.TurnMaxSpeed
            : Configuration.MaxSpeed;

    /// <summary>Stops the car for a moment, which begins anew with each call.</summary>
    protected void Brake() => State.StopBeginningTime = Now;

    protected void MoveTo(Vector3 destination, bool isAllowedAccelerate)
    {
        UpdateVelocity(Vector3.Distance(State.Position, destination), isAllowedAccelerate);
        var degrees = (Configuration.GetRotationSpeed(State.Velocity) + Configuration.GetExtraRotationSpeed(MoveDuration)) * FrameTime;
        var rotation = Maths.RotateTowards(State.Rotation, Maths.LookRotation((destination - State.Position).Flat()), degrees);
        Put((State.Position + Forward * (State.Velocity * FrameTime)).WithY(destination.Y + State.GroundHeight), rotation);
        MoveDuration += FrameTime;
    }

    protected void MoveAlongCurve(Vector3 destination, bool isAllowedAccelerate)
    {
        UpdateVelocity(Vector3.Distance(State.Position, destination), isAllowedAccelerate);
        MoveDistance += FrameTime * State.Velocity;
        var direction = State.TurnPath.DirectionAt(MoveDistance);
        Put(
            State.TurnPath.PointAt(MoveDistance).WithY(destination.Y + State.GroundHeight),
            direction.IsZero() ? State.Rotation : Maths.LookRotation(direction));
    }

    /// <summary>Rolls straight on, for frames in which the car only decides where to go.</summary>
    protected void RollOn() => Put(State.Position + Forward * (State.Velocity * FrameTime), State.Rotation);

    protected void Put(Vector3 position, Quaternion rotation)
    {
        // A standing car leaves its colliders alone.
        if (position != State.Position || rotation != State.Rotation || position != State.Body.Position)
        {
            State.Body.SetPositionAndRotation(State.Position = position, State.Rotation = rotation);
        }
    }

    /// <summary>Probes ahead; what is hit need not be a car.</summary>
    protected bool HasCarForward(out float distance, out CarController? carController, LayerMask layers)
    {
        if (IsAnybodyAtBumper(layers))
        {
            distance = 0f;
            carController = null;
            return true;
        }

        var isHit = Physics.SphereCast(
            State.RaycastAnchor.Position, Configuration.RaySphereRadius, Forward, Configuration.GetRaycastDistance(State.Velocity), layers,
            out var hit);
        (distance, carController) = isHit ? (hit.Distance, hit.Object.Get<CarController>()) : (float.MaxValue, null);
        return isHit;
    }

    protected bool HasPersonForward(out float distance) =>
        HasCarForward(out distance, out _, Configuration.PeopleLayers & Configuration.ObstaclesLayers);

    /// <summary>The first half of the curve still lies in this lane. A wreck never makes room, so it is passed anyway.</summary>
    protected bool IsBoxedIn() => HasCarForward(out var distance, out var ahead, Configuration.CarLayers | Configuration.PeopleLayers)
        && ahead is not { State.IsCrashed: true } && distance < Configuration.ChangeLaneFinalPointDistance * 0.55f;

    protected void UpdateObstaclesState()
    {
        CastRayToObstacle(State.Detectors.LeftForward);
        CastRayToObstacle(State.Detectors.Forward);
        CastRayToObstacle(State.Detectors.RightForward);
    }

    /// <summary>Whether a side fan finds a car in another lane of this road, or about to enter one.</summary>
    protected bool DetectObstacle(ObstaclesDetectorState[] detectors, bool withParked = true)
    {
        foreach (var detector in detectors)
        {
            var ray = detector.GetRay(State.RaycastAnchor.Position, Forward);
            if (Physics.Raycast(ray, detector.Length, Configuration.CarLayers, out var hit)
                && hit.Object.Get<CarController>()?.State is { } other && (withParked || !other.IsOnRoadside)
                && (IsInOtherLane(other) || (withParked && IsPullingOverBeside(other))))
            {
                return true;
            }
        }

        return false;
    }

    protected bool IsLaneOccupied(int lane) =>
        DetectObstacle(lane < State.CurrentLane ? State.Detectors.LeftLane : State.Detectors.RightLane);

    protected SignalType GetNextSignal()
    {
        if (State.NextRoad is not { } next)
        {
            return SignalType.None;
        }

        var angle = Maths.SignedAngle(
            State.CurrentRoad.GetDirection(State.CurrentLane).Flat(), next.GetDirection(State.NextLane).Flat(), Maths.Up);
        return MathF.Abs(angle) < Configuration.MinimalAngleForTurnSignal ? SignalType.None
            : angle >= 0f ? SignalType.Right : SignalType.Left;
    }

    protected void InitNextRoad(int lane)
    {
        (State.NextRoad, State.NextLane) = Roads.GetNextRoad(Car, State.CurrentRoad, lane);
        State.NextSignal = GetNextSignal();
    }

    /// <summary>Keeps to an open lane, aims for an open neighbour, or else begins to park.</summary>
    protected void CheckRoadAvailability()
    {
        var mask = Roads.GetRoadMask(Car, State.CurrentRoad);
        State.Parking = false;
        if (mask.IsLaneAvailable(State.CurrentLane))
        {
            InitNextRoad(State.CurrentLane);
        }
        else if (TrySetCurrentLane(mask, State.CurrentLane + 1))
        {
            WheelRotator.TurnRight();
        }
        else if (TrySetCurrentLane(mask, State.CurrentLane - 1))
        {
            WheelRotator.TurnLeft();
        }
        else
        {
            State.NextRoad = null;
            State.Parking = true;
        }
    }

    private bool TrySetCurrentLane(RoadMask mask, int lane)
    {
        if (!mask.IsLaneAvailable(lane))
        {
            return false;
        }

        if (!EnoughDistanceToChangeLine(lane))
        {
            InitNextRoad(lane);
            State.ReachOutputPoint = true;
            return true;
        }

        // The target is set even while the lane is occupied: a car that leaves the roadside goes there once it is free.
        State.CurrentChangeLane = lane;
        if (!IsLaneOccupied(lane))
        {
            InitNextRoad(lane);
        }

        return true;
    }

    private bool EnoughDistanceToChangeLine(int lane)
    {
        var target = State.CurrentRoad.GetLane(lane);
        return Vector3.Distance(target.GetClosestPoint(State.Position), target.Output)
            >= Configuration.ChangeLaneMinimalDistanceToCrossroad;
    }

    private void UpdateVelocity(float distanceToNextPoint, bool isAllowedAccelerate)
    {
        var target = isAllowedAccelerate ? GetMaxSpeed(distanceToNextPoint) : 0f;
        if (State.PursuedCar is { State: var pursued })
        {
            target *= 1f - (pursued.StopForceProgression?.Evaluate(pursued.StopForce) ?? pursued.StopForce);
        }

        if (State.CachedMaxVelocity > 0f)
        {
            target = MathF.Min(target, State.CachedMaxVelocity);
        }

        var rate = target >= State.PureVelocity ? Configuration.MoveAxeleration : Configuration.StopAxeleration;
        State.PureVelocity = Maths.MoveTowards(State.PureVelocity, target, rate * FrameTime);
    }

    /// <summary>Whether a car is in another lane of this road, or about to enter one.</summary>
    private bool IsInOtherLane(CarState other) => other.CurrentRoad == State.CurrentRoad
        ? other.CurrentLane != State.CurrentLane
        : other.NextRoad == State.CurrentRoad && other.NextLane != State.CurrentLane;

    /// <summary>Until it is parked, a car that pulls over counts the lane that it has left as its own.</summary>
    private bool IsPullingOverBeside(CarState other) => other.Parking && other.CurrentRoad == State.CurrentRoad
        && State.DistanceTo(other.Position) < PassingDistance
        && other.DistanceTo(State.CurrentRoad.GetLane(other.CurrentLane).GetClosestPoint(other.Position)) > HalfLane;

    private void CastRayToObstacle(ObstaclesDetectorState detector)
    {
        if (detector.IsActive)
        {
            detector.HasObstacle = IsAnybodyAtBumper(Configuration.ObstaclesLayers) || Physics.SphereCast(
                detector.GetRay(State.RaycastAnchor.Position, Forward), Configuration.RaySphereRadius, detector.Length,
                Configuration.ObstaclesLayers, out _);
        }
    }

    /// <summary>A cast ignores what it begins in, such as a pedestrian for whom the car has just stopped.</summary>
    private bool IsAnybodyAtBumper(LayerMask layers)
    {
        var (people, radius) = (layers & Configuration.PeopleLayers, Configuration.RaySphereRadius);
        Span<Collider> found = [null!];
        return people != LayerMask.None && Physics.OverlapBox(
            State.RaycastAnchor.Position + Forward * (radius / 2f), new Vector3(2f * radius, 2f * radius, radius), State.Rotation, people,
            found) > 0;
    }
}
