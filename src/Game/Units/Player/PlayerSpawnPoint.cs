using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Units.Player;

/// <summary>The places of the city where the player can be put.</summary>
public sealed class PlayerSpawnPoint : Component
{
    /// <summary>At least one.</summary>
    public required IReadOnlyList<SpawnPoint> SpawnPoints { get; init; }

    /// <summary>The place of that name, else the first.</summary>
    public SceneObject Get(SpawnPointId id) => (SpawnPoints.FirstOrDefault(point => point.Key == id) ?? SpawnPoints[0]).Object;
}
