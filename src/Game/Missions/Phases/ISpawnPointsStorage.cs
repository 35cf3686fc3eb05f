namespace Skyline.Missions.Phases;

/// <summary>Registers the spawn points of a new level.</summary>
public interface ISpawnPointsStorage
{
    void Add(ISpawnPoint point);

    /// <summary>Only for points that are removed before their scene is.</summary>
    void Remove(SpawnPointId id);

    void Clear();
}
