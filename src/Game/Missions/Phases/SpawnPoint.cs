using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Missions.Phases;

/// <inheritdoc cref="ISpawnPoint"/>
public sealed class SpawnPoint : Component, ISpawnPoint
{
    public SpawnPointId Key { get; init; } = new("");

    SpawnPointId ISpawnPoint.Id => Key;

    public Vector3 Position => Object.Position;

    public Quaternion Rotation => Object.Rotation;

    public SceneObject Transform => Object;

    [Inject]
    public void Construct(ISpawnPointsStorage spawnPointsStorage) => spawnPointsStorage.Add(this);
}
