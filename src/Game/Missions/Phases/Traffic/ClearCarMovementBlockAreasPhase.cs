using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>Asks for the stop areas to be removed.</summary>
public sealed record ClearCarMovementBlockAreasPhaseConfig : IPhaseConfig;

/// <summary>Removes all stop areas.</summary>
public sealed class ClearCarMovementBlockAreasPhase(ClearCarMovementBlockAreasPhaseConfig config, ICarTrafficService traffic)
    : FunctionPhase<ClearCarMovementBlockAreasPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        traffic.ClearStopAreas();
        CompletePhase();
    }
}
