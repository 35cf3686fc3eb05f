using System.Numerics;

namespace Skyline.World.Cars.States;

/// <summary>Follows a curve onto another lane of the same road.</summary>
public sealed class ChangeLaneState(CarContext context) : AbstractCarState(context)
{
    private const float MinimalDistanceToLane = 0.2f;

    /// <summary>A limit of 0 would be no limit.</summary>
    private const float CreepingSpeed = 0.001f;

    private Vector3 _completeChangeLinePosition;

    public override void Enter()
    {
        MoveDistance = 0f;
        State.CachedMaxVelocity = 0f;
        var lane = State.CurrentRoad.GetLane(State.CurrentChangeLane);
        var closest = lane.GetClosestPoint(State.Position);
        var (wanted, limit) = (Configuration.ChangeLaneFinalPointDistance, Configuration.ChangeLaneMinimalDistanceToCrossroad);
        var length = MathF.Min(wanted > 0f ? MathF.Min(wanted, limit) : 0.8f * limit, Vector3.Distance(closest, lane.Output));
        _completeChangeLinePosition = closest + lane.Direction * length;
        CarCurveBuilderUtility.BuildPath(
            State, State.CurrentRoad.GetLane(State.CurrentLane), lane, State.Position, _completeChangeLinePosition);
    }

    public override void OnUpdate()
    {
        if (!State.ChangeLaneRequested)
        {
            return;
        }

        if (State.DistanceTo(_completeChangeLinePosition) <= MinimalDistanceToLane)
        {
            // The transition into parking asks for the lane before this state is left.
            State.ChangeLaneRequested = false;
            State.CurrentLane = State.CurrentChangeLane;
            RollOn();
        }
        else
        {
            MoveAlongCurve(_completeChangeLinePosition, isAllowedAccelerate: !IsCarStopping);
        }
    }

    public override void OnFixedUpdate()
    {
        // The road may begin with a zebra.
        if (HasPersonForward(out var distance) && distance <= Configuration.MinimalDistanceToStop)
        {
            Brake();
        }

        if (!HasCarForward(out _, out var ahead, Configuration.CarLayers))
        {
            State.CachedMaxVelocity = 0f;
        }
        else if (ahead?.State is { } other && other.CurrentRoad == State.CurrentRoad
            && (other.ChangeLaneRequested ? other.CurrentChangeLane : other.CurrentLane) == State.CurrentChangeLane)
        {
            State.CachedMaxVelocity = MathF.Max(other.Velocity, CreepingSpeed);
        }
    }

    public override void Exit()
    {
        State.CurrentLane = State.CurrentChangeLane;
        State.NextChangeLaneTime = Now + Configuration.ChangeLaneMinimalDelay;
        InitNextRoad(State.CurrentLane);
        WheelRotator.TurnBack();
    }
}
