using Skyline.Missions.Phases;
using Skyline.World.Districts;

namespace Skyline.World.Lifecycle;

/// <inheritdoc cref="IEnvironmentCleanupService"/>
public sealed class EnvironmentCleanupService(
    ISpawnPointsStorage spawnPoints,
    IDistrictVolumesStorage districtVolumes,
    IDistrictLockersStorage districtLockers) : IEnvironmentCleanupService
{
    public void PrepareForNewScene()
    {
        spawnPoints.Clear();
        districtVolumes.Clear();
        districtLockers.Clear();
    }
}
