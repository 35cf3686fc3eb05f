using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Shared;

/// <summary>Moves its object from the mission's place to a spawn point elsewhere in the city, with the same offset and heading.</summary>
internal sealed class PlacedAtSpawnPoint(SpawnPointId at) : Component
{
    private ISpawnPointsProvider _spawnPoints = null!;

    [Inject]
    public void Construct(ISpawnPointsProvider spawnPoints) => _spawnPoints = spawnPoints;

    /// <summary>Not earlier, as the mission is only put in its place after it has been built.</summary>
    protected override void OnStarted()
    {
        var point = _spawnPoints.Get(at);
        Object.SetPositionAndRotation(
            point.Position + Vector3.Transform(Object.LocalPosition, point.Rotation), point.Rotation * Object.LocalRotation);
    }
}
