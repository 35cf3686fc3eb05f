namespace Skyline.World.Cars.States;

/// <summary>A parked car waits for a gap in the traffic that it can use at once.</summary>
public sealed class LeaveRoadsideState(CarContext context) : AbstractCarState(context)
{
    public override void OnUpdate()
    {
        // It may have been on its way to a parking place.
        MoveTo(State.CurrentRoadOutput, isAllowedAccelerate: false);
        State.ChangeLaneRequested |= !IsBoxedIn() && !DetectObstacle(State.Detectors.LeftLane);
    }
}
