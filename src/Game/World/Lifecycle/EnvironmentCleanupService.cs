using Skyline.Missions.Phases;
using Skyline.World.Cars;
using Skyline.World.Crowd;
using Skyline.World.Districts;
using Skyline.World.Streaming.Objects;

namespace Skyline.World.Lifecycle;

/// <inheritdoc cref="IEnvironmentCleanupService"/>
public sealed class EnvironmentCleanupService(
    ICarTrafficService carTrafficService,
    IDynamicObjectsService dynamicObjectsService,
    ICityCrowdService cityCrowdService,
    ISpawnPointsStorage spawnPoints,
    IDistrictVolumesStorage districtVolumes,
    IDistrictLockersStorage districtLockers) : IEnvironmentCleanupService
{
    public void PrepareForNewScene()
    {
        carTrafficService.Clear();
        dynamicObjectsService.Clear();
        cityCrowdService.Clear();
        spawnPoints.Clear();
        districtVolumes.Clear();
        districtLockers.Clear();
    }
}
