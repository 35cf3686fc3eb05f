namespace Skyline.Missions.Phases;

/// <summary>Finds the places of the level.</summary>
public interface ISpawnPointsProvider
{
    ISpawnPoint Get(SpawnPointId id);

    ISpawnPoint GetRandom();
}
