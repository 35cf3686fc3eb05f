namespace Skyline.World.Cars.States;

/// <summary>A parked car waits for a gap in the traffic.</summary>
public sealed class LeaveRoadsideState(CarContext context) : AbstractCarState(context)
{
    public override void OnUpdate() => State.ChangeLaneRequested |= !DetectObstacle(State.Detectors.LeftLane);
}
