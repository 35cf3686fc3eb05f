using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Utilities.Scenes;

namespace Skyline.Units.Player;

/// <summary>The player's spawn points in the city.</summary>
public sealed class PlayerSpawnPoint : Singletone<PlayerSpawnPoint>
{
    /// <summary>At least one.</summary>
    public required IReadOnlyList<SpawnPoint> SpawnPoints { get; init; }

    /// <summary>The spawn point with that id, else the first.</summary>
    public SceneObject Get(SpawnPointId id) => (SpawnPoints.FirstOrDefault(point => point.Key == id) ?? SpawnPoints[0]).Object;
}
