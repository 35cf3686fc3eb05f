using Skyline.World.Roads;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>The roads to reserve.</summary>
public sealed record SetRoadAvailabilityPhaseConfig(RoadSystemMask PathMask) : IPhaseConfig;

/// <summary>Keeps the traffic off a route, and mission cars on it.</summary>
public sealed class SetRoadAvailabilityPhase(SetRoadAvailabilityPhaseConfig config, IRoadsSystemService roads)
    : FunctionPhase<SetRoadAvailabilityPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        roads.SetRoadsForCars(Config.PathMask);
        CompletePhase();
    }
}
