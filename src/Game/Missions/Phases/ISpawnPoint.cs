using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Missions.Phases;

/// <summary>A spawn point of a level.</summary>
public interface ISpawnPoint
{
    SpawnPointId Id { get; }

    Vector3 Position { get; }

    Quaternion Rotation { get; }

    SceneObject Transform { get; }
}
