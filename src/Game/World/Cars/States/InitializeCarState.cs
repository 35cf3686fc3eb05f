using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Cars.States;

/// <summary>The car has just been placed on a lane.</summary>
public sealed class InitializeCarState(CarContext context) : AbstractCarState(context)
{
    public void Place()
    {
        State.Reset();
        InitNextRoad(State.CurrentLane);
        State.CurrentSignal = State.NextSignal;
        State.PreferredLane = Car.Type switch
        {
            CarType.Slow => PreferredLane.Right,
            CarType.Fast => PreferredLane.Left,
            _ => PreferredLane.Both,
        };
        State.GroundHeight = Configuration.Clearance;
        var lane = State.CurrentRoad.GetLane(State.CurrentLane);
        Put(lane.GetPoint(State.InitialDistanceToNextPoint) + Maths.Up * State.GroundHeight, Maths.LookRotation(lane.Direction));
    }
}
