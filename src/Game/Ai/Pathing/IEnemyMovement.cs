using System.Numerics;

namespace Skyline.Ai.Pathing;

/// <summary>Turns a request to go somewhere into movement directions along the navigation mesh.</summary>
public interface IEnemyMovement
{
    /// <summary>The corners of the current path.</summary>
    IReadOnlyList<Vector3> Path { get; }

    bool IsPathComplete { get; }

    /// <summary>The horizontal unit direction in which to walk now, around obstacles and other units.</summary>
    Vector3 GetDirection(Vector3 destinationPoint);

    /// <summary>The nearest point on the mesh, or the point itself if none is near.</summary>
    Vector3 ValidatePoint(Vector3 point);

    /// <summary>Walks toward a point for this frame; true once it is reached.</summary>
    bool Move(Vector3 position, bool isRun);

    /// <inheritdoc cref="Move"/>
    bool MoveAndLook(Vector3 position, Vector3 lookTarget, bool isRun);

    /// <summary>The next point to steer to on the way to a target; the unit's own position if there is no path.</summary>
    Vector3 GetNextAgentPosition(Vector3 targetPosition);

    void StopMovement();

    /// <summary>Spawn zones are walkable while the given test holds.</summary>
    void SetIsSpawnState(Func<bool> isSpawn);
}
