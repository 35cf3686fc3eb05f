namespace Skyline.Missions.Phases;

/// <summary>Takes in the places of a new level.</summary>
public interface ISpawnPointsStorage
{
    void Add(ISpawnPoint point);

    void Clear();
}
