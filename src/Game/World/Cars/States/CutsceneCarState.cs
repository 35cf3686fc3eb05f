namespace Skyline.World.Cars.States;

/// <summary>A cutscene moves the car; afterwards it drives on from the nearest road.</summary>
public sealed class CutsceneCarState(CarContext context) : AbstractCarState(context)
{
    public override void Exit()
    {
        State.Position = State.Body.Position;
        State.Rotation = State.Body.Rotation;
        (State.CurrentRoad, State.CurrentLane) = Roads.GetCloseRoadAndLane(Car, State.Position);
        InitNextRoad(State.CurrentLane);
        State.CurrentSignal = State.NextSignal;
    }
}
