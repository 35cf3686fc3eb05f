namespace Skyline.Missions.Phases;

/// <summary>Registers the spawn points of a new level.</summary>
public interface ISpawnPointsStorage
{
    void Add(ISpawnPoint point);

    void Clear();
}
