namespace Skyline.World.Cars.States;

/// <summary>A turn is complete: the next road becomes the current one.</summary>
public sealed class SetTargetPointState(CarContext context) : AbstractCarState(context)
{
    public override void Enter()
    {
        // A pursuer keeps to the lane of the car ahead, but one who has fallen behind is still streets away from it.
        var lane = State.PursuedCar?.State is { } pursued && pursued.CurrentRoad == State.NextRoad ? pursued.CurrentLane : State.NextLane;
        State.CurrentRoad = State.NextRoad!;
        State.CurrentLane = lane;
        InitNextRoad(State.CurrentLane);
        CheckRoadAvailability();
        State.CurrentSignal = SignalType.None;
        State.NextSignal = GetNextSignal();
    }

    public override void OnUpdate() => RollOn();
}
