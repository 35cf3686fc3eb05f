namespace Skyline.Missions.Phases;

/// <summary>Registers the spawn points of a new level.</summary>
public interface ISpawnPointsStorage
{
    void Add(ISpawnPoint point);

    /// <summary>For points that go before their scene does.</summary>
    void Remove(SpawnPointId id);

    void Clear();
}
