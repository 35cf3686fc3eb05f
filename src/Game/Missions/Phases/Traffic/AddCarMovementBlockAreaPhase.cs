using System.Collections;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>The sphere that cars are to keep out of.</summary>
public sealed record AddCarMovementBlockAreaPhaseConfig(SpawnPointId Center, float Radius) : IPhaseConfig;

/// <summary>Keeps cars away from a place until the mission is cleared.</summary>
public sealed class AddCarMovementBlockAreaPhase(
    AddCarMovementBlockAreaPhaseConfig config, ICarTrafficService traffic, ISpawnPointsProvider spawnPoints)
    : FunctionPhase<AddCarMovementBlockAreaPhaseConfig>(config)
{
    private Sphere? _area;

    public override IEnumerator Clear()
    {
        // Only its own: an encounter runs beside another mission.
        if (_area is { } area)
        {
            traffic.RemoveStopArea(area);
            _area = null;
        }

        return base.Clear();
    }

    protected override void OnEnter()
    {
        var center = spawnPoints.Get(Config.Center).Position;
        _area = new Sphere(center, Config.Radius);
        traffic.AddStopArea(center, Config.Radius);
        CompletePhase();
    }
}
