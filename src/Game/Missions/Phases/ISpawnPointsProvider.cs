using System.Numerics;

namespace Skyline.Missions.Phases;

/// <summary>Finds the level's spawn points.</summary>
public interface ISpawnPointsProvider
{
    ISpawnPoint Get(SpawnPointId id);

    /// <summary>Any one outside the locked districts.</summary>
    ISpawnPoint GetRandom();

    /// <summary>The closest one outside the locked districts.</summary>
    ISpawnPoint GetClosest(Vector3 position);
}
