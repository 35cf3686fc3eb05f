namespace Skyline.World.Cars.States;

/// <summary>At the end of a road with no open exit, the car follows the roadside around the corner.</summary>
public sealed class FindRoadToParkState(CarContext context) : AbstractCarState(context)
{
    public override void Enter()
    {
        var next = State.NextRoad = Roads.GetNextRoadSide(State.CurrentRoad);

        // The next road may have another number of lanes.
        State.NextLane = State.IsOnRoadside ? next.RoadsideIndex : Math.Min(State.CurrentLane, next.Lanes.Count - 1);
        State.NextSignal = GetNextSignal();
        State.Parking &= !Roads.GetRoadMask(Car, next).IsLaneAvailable(State.NextLane);
    }

    public override void OnUpdate() => RollOn();
}
