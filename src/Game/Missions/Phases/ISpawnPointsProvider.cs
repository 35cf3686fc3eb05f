namespace Skyline.Missions.Phases;

/// <summary>Finds the level's spawn points.</summary>
public interface ISpawnPointsProvider
{
    ISpawnPoint Get(SpawnPointId id);

    ISpawnPoint GetRandom();
}
