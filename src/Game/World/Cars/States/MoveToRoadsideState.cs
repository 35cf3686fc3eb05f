using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.World.Roads;

namespace Skyline.World.Cars.States;

/// <summary>Rolls along the roadside to a free spot, and stays parked there until the road mask changes.</summary>
public sealed class MoveToRoadsideState(CarContext context) : AbstractCarState(context)
{
    private const float ReachRadius = 0.5f;
    private const float ParkedRadius = 0.25f;
    private const float RollOut = 2.5f;
    private const float LookAhead = 2f;

    /// <summary>This near to the roadside's end, the spot is looked for on the next road.</summary>
    private const float EndMargin = 3.5f;

    private static readonly Vector3 Unset = new(float.MaxValue);

    private Vector3 _completeChangeLinePosition;
    private Vector3 _completeFinalPosition;
    private Vector3 _beginTurnPosition;
    private RoadLane _beginTurnLane = null!;
    private bool _isReachRoadside;

    private RoadLane Roadside => State.CurrentRoad.Roadside;

    private bool IsAtSpot => State.DistanceTo(_completeFinalPosition) <= ParkedRadius;

    public override void Enter()
    {
        BeginCurve();
        State.CurrentLane = State.CurrentRoad.Lanes.Count - 1;
        UpdateTargetPositionAndPath();
    }

    public override void OnUpdate()
    {
        if (!State.Parking || State.MoveToOutput)
        {
            return;
        }

        if (State.DistanceTo(State.CurrentRoadOutput) <= ReachRadius || State.DistanceTo(Roadside.Output) <= ReachRadius)
        {
            State.ReachOutputPoint = true;
        }
        else if (HasCarForward(out var distance, out _, Configuration.CarLayers) || DetectObstacle(State.Detectors.RightLane))
        {
            RollUpTo(distance);
        }
        else if (!_isReachRoadside && State.DistanceTo(_completeChangeLinePosition) > ReachRadius)
        {
            UpdateTargetPositionAndPath();
            MoveAlongCurve(_completeChangeLinePosition, isAllowedAccelerate: true);
        }
        else if (IsAtSpot)
        {
            Park();
        }
        else
        {
            _isReachRoadside = true;
            MoveAlongCurve(_completeFinalPosition, isAllowedAccelerate: true);
        }
    }

    /// <summary>The curve leads through whatever is parked ahead, so the car brakes and takes the place behind it.</summary>
    private void RollUpTo(float distanceToCar)
    {
        var hasRoom = distanceToCar > RollOut;
        if (IsAtSpot || (!hasRoom && State.Velocity == 0f))
        {
            Park();
            return;
        }

        _isReachRoadside |= State.DistanceTo(_completeChangeLinePosition) <= ReachRadius;
        if (!_isReachRoadside)
        {
            UpdateTargetPositionAndPath();
        }

        MoveAlongCurve(Roadside.GetClosestPoint(State.Position) + Roadside.Direction * LookAhead, hasRoom);
    }

    private void Park()
    {
        State.Parking = false;
        State.NextRoad = null;
        State.CurrentLane = State.CurrentRoad.RoadsideIndex;
        State.CurrentSignal = SignalType.None;
        State.NextSignal = SignalType.None;
        State.Velocity = 0f;
    }

    private void BeginCurve()
    {
        _beginTurnLane = State.CurrentRoad.Lanes[^1];
        _beginTurnPosition = State.Position.WithY(_beginTurnLane.Output.Y);
        MoveDistance = 0f;
        _isReachRoadside = false;
        _completeChangeLinePosition = Unset;
        _completeFinalPosition = Unset;
    }

    private void UpdateTargetPositionAndPath()
    {
        UpdateFinalPosition();
        CarCurveBuilderUtility.BuildPath(State, _beginTurnLane, Roadside, _beginTurnPosition, _completeFinalPosition);
    }

    /// <summary>On one road the targets only ever move closer.</summary>
    private void UpdateFinalPosition()
    {
        if (Vector3.Distance(Roadside.GetClosestPoint(State.Position), Roadside.Output) <= EndMargin)
        {
            // Bending the old curve around the corner would make the car jump.
            BeginCurve();
            (State.CurrentRoad, State.NextRoad) = (State.NextRoad ?? Roads.GetNextRoadSide(State.CurrentRoad), null);
            State.CurrentLane = State.CurrentRoad.Lanes.Count - 1;
        }

        var start = Roadside.GetClosestPoint(State.Position).WithY(State.Position.Y);
        var distance = MathF.Min(Vector3.Distance(start, Roadside.Output), Configuration.ChangeLaneMinimalDistanceToCrossroad);
        var candidate = start + Roadside.Direction * distance;
        if (State.DistanceTo(_completeChangeLinePosition) < State.DistanceTo(candidate))
        {
            return;
        }

        _completeChangeLinePosition = candidate;
        _completeFinalPosition = (candidate + Roadside.Direction * RollOut).WithY(Roadside.Output.Y);
        State.MoveToOutput = Vector3.Distance(_completeFinalPosition, Roadside.Input) > Roadside.Length;
    }
}
