using System.Collections;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>The sphere that cars are to keep out of.</summary>
public sealed record AddCarMovementBlockAreaPhaseConfig(SpawnPointId Center, float Radius) : IPhaseConfig;

/// <summary>Keeps cars away from a place until the mission is cleared.</summary>
public sealed class AddCarMovementBlockAreaPhase(
    AddCarMovementBlockAreaPhaseConfig config, ICarTrafficService traffic, ISpawnPointsProvider spawnPoints)
    : FunctionPhase<AddCarMovementBlockAreaPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        traffic.ClearStopAreas();
        return base.Clear();
    }

    protected override void OnEnter()
    {
        traffic.AddStopArea(spawnPoints.Get(Config.Center).Position, Config.Radius);
        CompletePhase();
    }
}
