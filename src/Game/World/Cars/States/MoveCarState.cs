using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.World.Cars.Parts;
using Skyline.World.Roads;

namespace Skyline.World.Cars.States;

/// <summary>Drives along a lane: follows, stops, overtakes, and looks for a better lane.</summary>
public sealed class MoveCarState(CarContext context) : AbstractCarState(context)
{
    private const float LookAhead = 2f;
    private const float LaneEndRadius = 0.5f;

    private readonly CrossingDetector _crossing = new(context.Car.State, context.Car.Configuration);
    private RoadMask _roadMask = null!;
    private RoadLane _lane = null!;
    private bool _isOnRoadside;
    private bool _canChangeLanesOnRoad;

    private bool IsAllowedAccelerate => !IsCarStopping || IsPushingOn;

    private float DistanceToCrossroad => Vector3.Distance(State.Position, State.CurrentRoadOutput);

    private bool IsAvailableForceChangeLane => DistanceToCrossroad >= Configuration.ChangeLaneMinimalDistanceToCrossroad;

    private bool IsAvailableChangeLane =>
        _canChangeLanesOnRoad && Now > State.NextChangeLaneTime && !State.ChangeLaneRequested && IsAvailableForceChangeLane;

    /// <summary>Too near the crossing to pull over, it leaves a reserved road past a red light, where it would be in the way.</summary>
    private LayerMask Obstacles => State.Parking && !IsAvailableForceChangeLane
        ? Configuration.ObstaclesLayers & ~LayerMask.Of(UnitUtils.CarStopSignalLayer)
        : Configuration.ObstaclesLayers;

    public override void Enter()
    {
        var (road, lane) = (State.CurrentRoad, State.CurrentLane);
        _lane = road.GetLane(lane);
        _isOnRoadside = State.IsOnRoadside;
        _roadMask = Roads.GetRoadMask(Car, road);
        _canChangeLanesOnRoad = _roadMask.CanChangeLaneTo(lane - 1) || _roadMask.CanChangeLaneTo(lane + 1);
        State.ForceTurn = !_roadMask.IsLaneAvailable(lane);
        if (State.PursuedCar?.State is { } pursued && pursued.CurrentRoad == road)
        {
            State.CurrentLane = pursued.CurrentLane;
            State.NextLane = pursued.NextLane;
            State.NextRoad = pursued.NextRoad;
        }
    }

    public override void Exit()
    {
        MoveDuration = 0f;
        State.MoveToOutput = State.ReachOutputPoint = false;
    }

    public override void OnUpdate()
    {
        var target = _isOnRoadside ? _lane.Output : _lane.GetClosestPoint(State.Position) + _lane.Direction * LookAhead;
        MoveTo(target, IsAllowedAccelerate && !IsNearPursued);
        if (State.DistanceTo(_lane.Input) > _lane.Length || State.DistanceTo(_lane.Output) <= LaneEndRadius)
        {
            // With every exit closed the car would block its lane until the mask changes, so it goes round the corner and parks there.
            State.ForceTurn |= State.NextRoad is null;
            State.ReachOutputPoint = true;
        }
        else if (!State.HasPursuedCar)
        {
            ChooseLane();
        }
    }

    public override void OnFixedUpdate()
    {
        if (State.ReachOutputPoint)
        {
            return;
        }

        if (State.HasPursuedCar)
        {
            // A pursuer heeds nothing but people: it would push them along the road.
            if (HasPersonForward(out _))
            {
                Brake();
            }

            return;
        }

        if (_crossing.MustGiveWay())
        {
            Brake();
        }

        if (!HasCarForward(out var distance, out var ahead, Obstacles))
        {
            State.CachedMaxVelocity = 0f;
        }
        else if (ahead is null || !TryOvertake(ahead))
        {
            Follow(ahead, distance);
        }
    }

    protected override float GetMaxSpeed(float distanceToNextPoint) =>
        distanceToNextPoint <= Configuration.DistanceToBreakSpeedOnTurn && IsSignalling ? Configuration.TurnMaxSpeed
        : DistanceToPursued - Configuration.PursuedDistance.Y is > 0f and var lag
            ? Configuration.MaxSpeed + Configuration.GetExtraPursuedSpeed(lag)
            : Configuration.MaxSpeed;

    /// <summary>Keeps behind a car at its speed, and stops close to whatever is ahead.</summary>
    private void Follow(CarController? ahead, float distance)
    {
        if (ahead is { State.IsCrashed: false })
        {
            State.CachedMaxVelocity = ahead.State.Velocity;
        }

        if (distance <= Configuration.MinimalDistanceToStop)
        {
            Brake();
        }
    }

    private bool TryOvertake(CarController ahead) =>
        IsAvailableChangeLane && (ahead.State.IsCrashed || ahead.Configuration.MaxSpeed < Configuration.MaxSpeed)
        && (TryRequestChangeLane(State.CurrentLane - 1) || TryRequestChangeLane(State.CurrentLane + 1));

    private void ChooseLane()
    {
        if (!IsAvailableForceChangeLane)
        {
            return;
        }

        var lane = State.CurrentLane;
        if (State.Parking)
        {
            if (!IsBoxedIn() && !DetectObstacle(State.Detectors.RightLane))
            {
                State.ChangeLaneRequested = true;
                State.CurrentChangeLane = Math.Min(lane + 1, State.CurrentRoad.RoadsideIndex);
            }
        }
        else if (!_roadMask.IsLaneAvailable(lane))
        {
            if (!TryRequestChangeLane(lane + 1))
            {
                TryRequestChangeLane(lane - 1);
            }
        }
        else if (State.NextRoad is null)
        {
            // The way out is around the corner, which is the right lane's.
            TryRequestChangeLane(lane + 1);
        }
        else if (State.PreferredLane != PreferredLane.Both && IsAvailableChangeLane)
        {
            var preferred = State.PreferredLane == PreferredLane.Left ? 0 : State.CurrentRoad.Lanes.Count - 1;
            if (preferred != lane)
            {
                TryRequestChangeLane(preferred);
            }
        }
    }

    private bool TryRequestChangeLane(int nextLane)
    {
        if (!_roadMask.CanChangeLaneTo(nextLane) || IsBoxedIn() || IsLaneOccupied(nextLane))
        {
            return false;
        }

        if (nextLane > State.CurrentLane)
        {
            WheelRotator.TurnRight();
        }
        else
        {
            WheelRotator.TurnLeft();
        }

        State.CurrentChangeLane = nextLane;
        State.ChangeLaneRequested = true;
        return true;
    }
}
