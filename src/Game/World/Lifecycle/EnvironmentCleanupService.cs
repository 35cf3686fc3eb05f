using Skyline.Missions.Phases;
using Skyline.World.Cars;
using Skyline.World.Districts;

namespace Skyline.World.Lifecycle;

/// <inheritdoc cref="IEnvironmentCleanupService"/>
public sealed class EnvironmentCleanupService(
    ICarTrafficService carTrafficService,
    ISpawnPointsStorage spawnPoints,
    IDistrictVolumesStorage districtVolumes,
    IDistrictLockersStorage districtLockers) : IEnvironmentCleanupService
{
    public void PrepareForNewScene()
    {
        carTrafficService.Clear();
        spawnPoints.Clear();
        districtVolumes.Clear();
        districtLockers.Clear();
    }
}
