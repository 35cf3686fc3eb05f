namespace Skyline.World.Cars.States;

/// <summary>A turn is complete: the next road becomes the current one.</summary>
public sealed class SetTargetPointState(CarContext context) : AbstractCarState(context)
{
    public override void Enter()
    {
        (State.CurrentRoad, State.CurrentLane) = State.PursuedCar is { State: var pursued }
            ? (pursued.CurrentRoad, pursued.CurrentLane)
            : (State.NextRoad!, State.NextLane);
        InitNextRoad(State.CurrentLane);
        CheckRoadAvailability();
        State.CurrentSignal = SignalType.None;
        State.NextSignal = GetNextSignal();
    }
}
