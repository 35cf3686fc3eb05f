namespace Skyline.World.Cars.States;

/// <summary>A parked car waits for a gap in the traffic that it can use at once.</summary>
public sealed class LeaveRoadsideState(CarContext context) : AbstractCarState(context)
{
    public override void OnUpdate() =>
        State.ChangeLaneRequested |= !IsBoxedIn() && !DetectObstacle(State.Detectors.LeftLane);
}
