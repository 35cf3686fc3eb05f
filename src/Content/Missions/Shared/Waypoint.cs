using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Shared;

/// <summary>Unregisters a spawn point that a mission brought along when the mission is removed.</summary>
internal sealed class Waypoint(SpawnPointId id) : Component
{
    private ISpawnPointsStorage _spawnPoints = null!;

    [Inject]
    public void Construct(ISpawnPointsStorage spawnPoints) => _spawnPoints = spawnPoints;

    protected override void OnDestroyed() => _spawnPoints.Remove(id);
}
