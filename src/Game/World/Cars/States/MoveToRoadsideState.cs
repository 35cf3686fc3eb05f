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

    private Vector3 _completeChangeLinePosition;
    private Vector3 _completeFinalPosition;
    private bool _isReachRoadside;

    private RoadLane Roadside => State.CurrentRoad.Roadside;

    public override void Enter()
    {
        (MoveDistance, _isReachRoadside) = (0f, false);
        State.CurrentLane = State.CurrentRoad.Lanes.Count - 1;
        var closest = Roadside.GetClosestPoint(State.Position);
        var way = MathF.Min(Vector3.Distance(closest, Roadside.Output), Configuration.ChangeLaneMinimalDistanceToCrossroad);
        _completeChangeLinePosition = closest + Roadside.Direction * way;
        _completeFinalPosition = _completeChangeLinePosition + Roadside.Direction * RollOut;
        State.MoveToOutput = Vector3.Distance(_completeFinalPosition, Roadside.Input) > Roadside.Length;
        CarCurveBuilderUtility.BuildPath(
            State, State.CurrentRoad.GetLane(State.CurrentLane), Roadside, State.Position.WithY(closest.Y), _completeFinalPosition);
    }

    public override void OnUpdate()
    {
        if (!State.Parking || State.MoveToOutput)
        {
            return;
        }

        if (State.DistanceTo(Roadside.Output) <= ReachRadius)
        {
            State.ReachOutputPoint = true;
            return;
        }

        _isReachRoadside |= State.DistanceTo(_completeChangeLinePosition) <= ReachRadius;
        var isBlocked = HasCarForward(out var distance, out _, Configuration.CarLayers) && distance <= RollOut;
        if (isBlocked || State.DistanceTo(_completeFinalPosition) <= ParkedRadius)
        {
            (State.Parking, State.NextRoad, State.CurrentLane) = (false, null, State.CurrentRoad.RoadsideIndex);
            (State.CurrentSignal, State.NextSignal, State.Velocity) = (SignalType.None, SignalType.None, 0f);
            return;
        }

        MoveAlongCurve(_isReachRoadside ? _completeFinalPosition : _completeChangeLinePosition, isAllowedAccelerate: true);
    }
}
