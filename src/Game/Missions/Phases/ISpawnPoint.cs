using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Phases;

/// <summary>A spawn point of a level.</summary>
public interface ISpawnPoint
{
    SpawnPointId Id { get; }

    Vector3 Position { get; }

    Quaternion Rotation { get; }

    SceneObject Transform { get; }

    DistrictId DistrictId { get; }

    /// <summary>Whether the point lies in a locked district.</summary>
    bool IsInsideLocker { get; }
}
