/*
 * Probes the world around a unit with physics casts, so that climbing and wall running can find
 * walls, edges and ceilings. The public ray and sphere tests take a layer mask from the caller,
 * while the other probes use the walls layer from the settings, mostly through one private cast.
 * Most distances are multiples of the body's radius, so reach grows with the unit. While enabled,
 * it also listens to the body's collisions and tells a touched area that the unit entered.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Bodies;

namespace Skyline.Units.Detection;

/// <inheritdoc cref="IObstaclesDetector"/>
public sealed class ObstaclesDetector : UnitComponent, IObstaclesDetector
{
    /// <summary>
    /// Buffer that every bone probe reuses to avoid an allocation; its contents hold only until the
    /// next probe.
    /// </summary>
    private readonly CastHit[] _boneHits = new CastHit[2];

    public ObstaclesDetectorSettings Settings { get; init; } = new();

    private IUnitBody Body => Unit.Body;

    /// <summary>
    /// The body's own up, which can differ from world up on a wall; the body must have a transform
    /// by then.
    /// </summary>
    private Vector3 Up => Body.Transform!.Up;

    private Vector3 Right => Body.Transform!.Right;

    public bool HasRayHit(Ray ray, float rayLength, LayerMask layerMask) => HasRayHit(ray, rayLength, layerMask, out _);

    public bool HasRayHit(Ray ray, float rayLength, LayerMask layerMask, out CastHit hit) =>
        Runtime.Physics.Raycast(ray, rayLength, layerMask, out hit, withTriggers: false);

    public bool HasSphereHit(Ray ray, float radius, float rayLength, LayerMask layerMask) =>
        HasSphereHit(ray, radius, rayLength, layerMask, out _);

    public bool HasSphereHit(Ray ray, float radius, float rayLength, LayerMask layerMask, out CastHit hit) =>
        Runtime.Physics.SphereCast(ray, radius, rayLength, layerMask, out hit, withTriggers: false);

    public bool HasSurface(out CastHit surfaceHit, Vector3 offset, Vector3 directionToSurface, float rayLength) =>
        Cast(Body.Position + offset, directionToSurface, rayLength, out surfaceHit);

    /// <summary>
    /// Starts ahead of the body along the move, so a miss means the wall ends there. The edge
    /// distance is in world units here, but in radii in HasWallForwardClimbing.
    /// </summary>
    public bool IsSurfaceOnWallDetected(out CastHit surfaceHit, Vector3 moveDirection, Vector3 normalToSurface, Vector3 rayStartOffset) =>
        Cast(
            Body.Position + moveDirection * Settings.DetectEgdeDistance + rayStartOffset,
            normalToSurface, Body.Radius * 6.5f, out surfaceHit);

    public bool HasWallForward(out CastHit wallHit) => HasWall(Body.Forward, out wallHit);

    public bool HasWallUnderBody(out CastHit wallHit, float forwardOffset) =>
        Cast(Body.ColliderCenter + Body.Forward * forwardOffset, -Up, Body.Radius * 6f, out wallHit);

    public bool HasWallForwardClimbing(out CastHit roofHit) =>
        Cast(Body.ColliderCenter, Body.Forward, Body.Radius * (Settings.DetectEgdeDistance + 1f), out roofHit);

    public bool HasEdgeForwardWhileClimbing(out CastHit hit) => HasEdgeForwardWhileClimbing(out hit, Settings.DetectEgdeDistance);

    /// <summary>
    /// Starts two radii above the body's position and looks down 6.5 radii, so it reaches 4.5 below
    /// it: with radius 0.3, from 0.6 above to 1.35 below.
    /// </summary>
    public bool HasEdgeForwardWhileClimbing(out CastHit hit, float edgeDistance) =>
        Cast(Body.Position + Up * (2f * Body.Radius) + Body.Forward * edgeDistance, -Up, Body.Radius * 6.5f, out hit);

    public bool HasSurfaceUnderEdge(out CastHit hit, Vector3 currentWall) =>
        HasSurfaceUnderEdge(out hit, currentWall, Settings.DetectEgdeDistance);

    /// <summary>
    /// The ray ends one radius below the given wall point, whatever the edge distance: with
    /// distance 1 and radius 0.3 it starts 1 above and runs 1.3.
    /// </summary>
    public bool HasSurfaceUnderEdge(out CastHit hit, Vector3 currentWall, float edgeDistance) =>
        Cast(currentWall + Up * edgeDistance + Body.Forward * (2f * Body.Radius), -Up, Body.Radius + edgeDistance, out hit);

    public Vector3 ClimbBonePosition(Limb ikGoal)
    {
        var origin = Unit.Animator.GetBone(UnitAnimatorUtility.GetBone(ikGoal))!.Position + Up * (2f * Body.Radius);
        var length = Body.Radius * (Settings.WallRayLength + 6f);
        if (Runtime.Physics.RaycastAll(origin, -Up, length, Settings.WallsLayer, _boneHits, withTriggers: false) == 0)
        {
            // With no wall found, the result is the raised start of the ray, two radii above the
            // bone, not the bone itself.
            return origin;
        }

        var isFoot = ikGoal is Limb.LeftFoot or Limb.RightFoot;
        return _boneHits[0].Point + Up * (isFoot ? Settings.FootsOnWallAttachOffset : Settings.HandsOnWallAttachOffset);
    }

    public (bool Found, CastHit Hit) IsAvailableWallRunning()
    {
        // Short-circuiting sets the priority, and each further probe overwrites the hit. During a
        // wall-running jump the sides are skipped, so only a wall ahead counts.
        var isFound = HasWallForward(out var hit)
            || (!Unit.State.WallRunningJumping && (HasWall(-Right, out hit) || HasWall(Right, out hit)));
        return (isFound, hit);
    }

    /// <summary>
    /// Uses world up, not the body's, so a tilted unit still checks vertically.
    /// </summary>
    public bool HasCeiling(Vector3 bodyCenter, float height) => Cast(bodyCenter, Maths.Up, height, out _);

    protected override void OnEnabled() => Body.CollisionEnterInvoked += EnterArea;

    protected override void OnDisabled() => Body.CollisionEnterInvoked -= EnterArea;

    private void EnterArea(SceneObject touched) => touched.Get<IUnitDetectorArea>()?.UnitEntered(Unit);

    private bool HasWall(Vector3 direction, out CastHit hit) =>
        Cast(Body.Position + Maths.Up * Settings.WallMinimalHeight, direction, Body.Radius * Settings.WallRayLength, out hit);

    private bool Cast(Vector3 origin, Vector3 direction, float length, out CastHit hit) =>
        Runtime.Physics.Raycast(origin, direction, length, Settings.WallsLayer, out hit, withTriggers: false);
}
