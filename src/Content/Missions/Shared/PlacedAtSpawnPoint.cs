using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Shared;

/// <summary>Belongs to a thing that a mission puts elsewhere in the city: its place and heading count from there.</summary>
internal sealed class PlacedAtSpawnPoint(SpawnPointId at) : Component
{
    private ISpawnPointsProvider _spawnPoints = null!;

    [Inject]
    public void Construct(ISpawnPointsProvider spawnPoints) => _spawnPoints = spawnPoints;

    /// <summary>Once the mission itself is in place.</summary>
    protected override void OnFrame()
    {
        IsEnabled = false;
        var point = _spawnPoints.Get(at);
        Object.SetPositionAndRotation(
            point.Position + Vector3.Transform(Object.LocalPosition, point.Rotation), point.Rotation * Object.LocalRotation);
    }
}
