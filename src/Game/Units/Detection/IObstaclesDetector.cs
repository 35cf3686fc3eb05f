using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Units.Detection;

/// <summary>Finds walls, edges and ceilings around a unit.</summary>
public interface IObstaclesDetector
{
    bool HasRayHit(Ray ray, float rayLength, LayerMask layerMask);

    bool HasRayHit(Ray ray, float rayLength, LayerMask layerMask, out CastHit hit);

    bool HasSphereHit(Ray ray, float radius, float rayLength, LayerMask layerMask);

    bool HasSphereHit(Ray ray, float radius, float rayLength, LayerMask layerMask, out CastHit hit);

    /// <summary>Looks from the feet, moved by an offset.</summary>
    bool HasSurface(out CastHit surfaceHit, Vector3 offset, Vector3 directionToSurface, float rayLength);

    /// <summary>Whether the wall goes on where the unit is heading.</summary>
    bool IsSurfaceOnWallDetected(out CastHit surfaceHit, Vector3 moveDirection, Vector3 normalToSurface, Vector3 rayStartOffset);

    bool HasWallForward(out CastHit wallHit);

    bool HasWallUnderBody(out CastHit wallHit, float forwardOffset);

    bool HasWallForwardClimbing(out CastHit roofHit);

    bool HasEdgeForwardWhileClimbing(out CastHit hit);

    bool HasEdgeForwardWhileClimbing(out CastHit hit, float edgeDistance);

    bool HasSurfaceUnderEdge(out CastHit hit, Vector3 currentWall);

    bool HasSurfaceUnderEdge(out CastHit hit, Vector3 currentWall, float edgeDistance);

    /// <summary>Where a hand or foot touches the wall.</summary>
    Vector3 ClimbBonePosition(Limb ikGoal);

    /// <summary>The wall ahead, else on the left, else on the right.</summary>
    (bool Found, CastHit Hit) IsAvailableWallRunning();

    bool HasCeiling(Vector3 bodyCenter, float height);
}
