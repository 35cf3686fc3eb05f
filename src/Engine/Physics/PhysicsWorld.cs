using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>
/// The physics scene. Queries always see the colliders' current transforms. Raycasts and single-hit sweeps ignore colliders they start
/// inside. Triggers are included unless a query excludes them.
/// </summary>
public sealed class PhysicsWorld : IDisposable
{
    private readonly ColliderTree _solids = new();
    private readonly ColliderTree _triggers = new();
    private readonly List<Collider> _stale = [];
    private readonly Dictionary<SceneObject, PhysicsBody> _bodies = [];
    private readonly ContactTracker _pairs;
    private readonly Simulation _simulation;

    internal PhysicsWorld(Runtime runtime)
    {
        _pairs = new ContactTracker(_solids, _triggers);
        _simulation = new Simulation(this);
        Layers.CollisionChanged += _pairs.MarkLayersDirty;
        runtime.On(FramePhase.StepSimulation, () => Simulate(runtime.Clock.StepTime));
        runtime.On(FramePhase.StepContacts, TellTouches);
    }

    /// <summary>Layer names and the collision matrix.</summary>
    public LayerTable Layers { get; } = new();

    /// <summary>JIT-compiles the simulation ahead of time, on any thread; otherwise the first dynamic body causes a hitch.</summary>
    public static void Precompile()
    {
        Precompiler.Compile(typeof(PhysicsWorld).Assembly, typeof(PhysicsWorld).Namespace!);
        Precompiler.Compile(typeof(Jitter2.World).Assembly, nameof(Jitter2));
    }

    /// <summary>Finds the nearest hit along a ray.</summary>
    public bool Raycast(
        Vector3 origin, Vector3 direction, float length, LayerMask mask, out CastHit hit, bool withTriggers = true) =>
        CastNearest(new Capsule(origin, default, 0f), direction, length, mask, withTriggers, out hit);

    /// <inheritdoc cref="Raycast(Vector3, Vector3, float, LayerMask, out CastHit, bool)"/>
    public bool Raycast(Ray ray, float length, LayerMask mask, out CastHit hit, bool withTriggers = true) =>
        Raycast(ray.Origin, ray.Direction, length, mask, out hit, withTriggers);

    /// <summary>Finds the first hit of a swept sphere.</summary>
    public bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, float length, LayerMask mask, out CastHit hit, bool withTriggers = true) =>
        CastNearest(new Capsule(origin, default, radius), direction, length, mask, withTriggers, out hit);

    /// <inheritdoc cref="SphereCast(Vector3, float, Vector3, float, LayerMask, out CastHit, bool)"/>
    public bool SphereCast(Ray ray, float radius, float length, LayerMask mask, out CastHit hit, bool withTriggers = true) =>
        SphereCast(ray.Origin, radius, ray.Direction, length, mask, out hit, withTriggers);

    /// <summary>Finds the first hit of a swept capsule, given by the centres of its end spheres.</summary>
    public bool CapsuleCast(
        Vector3 from, Vector3 to, float radius, Vector3 direction, float length, LayerMask mask, out CastHit hit,
        bool withTriggers = true) =>
        CastNearest(Capsule.Between(from, to, radius), direction, length, mask, withTriggers, out hit);

    /// <summary>Finds all hits along a ray, nearest first, and returns their count; a full buffer drops the farthest.</summary>
    public int RaycastAll(
        Vector3 origin, Vector3 direction, float length, LayerMask mask, Span<CastHit> hits, bool withTriggers = true) =>
        Cast(new Capsule(origin, default, 0f), direction, length, mask, withTriggers, hits, reportInside: false);

    /// <summary>
    /// Finds all hits of a swept sphere, nearest first, and returns their count; a full buffer drops the farthest. Initial overlaps have
    /// distance 0 and no point.
    /// </summary>
    public int SphereCastAll(
        Vector3 origin, float radius, Vector3 direction, float length, LayerMask mask, Span<CastHit> hits, bool withTriggers = true) =>
        Cast(new Capsule(origin, default, radius), direction, length, mask, withTriggers, hits, reportInside: true);

    /// <inheritdoc cref="SphereCastAll"/>
    public int CapsuleCastAll(
        Vector3 from, Vector3 to, float radius, Vector3 direction, float length, LayerMask mask, Span<CastHit> hits,
        bool withTriggers = true) =>
        Cast(Capsule.Between(from, to, radius), direction, length, mask, withTriggers, hits, reportInside: true);

    /// <summary>
    /// Finds the colliders in an oriented box, nearest to its centre first, and returns their count; a full buffer drops the farthest.
    /// </summary>
    public int OverlapBox(
        Vector3 center, Vector3 size, Quaternion rotation, LayerMask mask, Span<Collider> found, bool withTriggers = true) =>
        Overlap(ConvexShape.Box(center, rotation, size * 0.5f), mask, withTriggers, found);

    /// <summary>Like <see cref="OverlapBox"/>, for a sphere.</summary>
    public int OverlapSphere(Vector3 center, float radius, LayerMask mask, Span<Collider> found, bool withTriggers = true) =>
        Overlap(ConvexShape.FromCapsule(new Capsule(center, default, radius)), mask, withTriggers, found);

    /// <summary>Like <see cref="OverlapBox"/>, for a capsule given by the centres of its end spheres.</summary>
    public int OverlapCapsule(
        Vector3 from, Vector3 to, float radius, LayerMask mask, Span<Collider> found, bool withTriggers = true) =>
        Overlap(ConvexShape.FromCapsule(Capsule.Between(from, to, radius)), mask, withTriggers, found);

    public bool CheckSphere(Vector3 center, float radius, LayerMask mask, bool withTriggers = true)
    {
        Span<Collider> found = [null!];
        return OverlapSphere(center, radius, mask, found, withTriggers) > 0;
    }

    public void Dispose() => _simulation.Dispose();

    /// <summary>Looks up an object's enabled body without scanning its components, which may be thousands of colliders.</summary>
    internal PhysicsBody? BodyOf(SceneObject owner) => _bodies.GetValueOrDefault(owner);

    internal void Add(PhysicsBody body)
    {
        _bodies[body.Object] = body;
        _simulation.Add(body);
        UpdateBodies(body);
    }

    internal void Remove(PhysicsBody body)
    {
        _bodies.Remove(body.Object);
        _simulation.Remove(body);
        UpdateBodies(body);
    }

    internal void Add(Collider collider)
    {
        TreeOf(collider).Add(collider.Proxy);
        _pairs.MarkDirty(collider);
    }

    internal void Remove(Collider collider)
    {
        TreeOf(collider).Remove(collider.Proxy);
        _pairs.Remove(collider);
        _simulation.Invalidate(collider);
    }

    internal void Update(Collider collider)
    {
        TreeOf(collider).Update(collider.Proxy);
        _pairs.MarkDirty(collider);
        _simulation.Invalidate(collider);
    }

    internal void MarkDirty(Collider collider) => _stale.Add(collider);

    internal void MarkPairsDirty(Collider collider) => _pairs.MarkDirty(collider);

    private static void UpdateBodies(PhysicsBody body)
    {
        var colliders = new List<Collider>();
        body.Object.CollectInChildren(colliders, includeInactive: true);
        colliders.ForEach(static collider => collider.FindBody());
    }

    private void Simulate(float seconds)
    {
        SyncTransforms();
        _simulation.Step(seconds);
    }

    private void TellTouches()
    {
        SyncTransforms();
        _pairs.Step();
    }

    private ColliderTree TreeOf(Collider collider) => collider.IsTrigger ? _triggers : _solids;

    internal void FindObstacles<TVisitor>(in Capsule capsule, Vector3 direction, ref TVisitor visitor)
        where TVisitor : struct, IColliderVisitor =>
        _solids.VisitAlong(capsule.Center, direction, capsule.Extents + new Vector3(CharacterController.SkinWidth), ref visitor);

    internal void FindObstacles<TVisitor>(Bounds area, ref TVisitor visitor) where TVisitor : struct, IColliderVisitor =>
        _solids.VisitOverlapping(area, ref visitor);

    /// <summary>How far a sphere can travel before it hits a wall.</summary>
    internal float DistanceToWall(
        Vector3 from, Vector3 direction, float length, float radius, LayerMask walls, float minSize = WallVisitor.MinWallSize)
    {
        SyncTransforms();
        var ball = new Capsule(from, default, radius);
        var visitor = new WallVisitor(ball, direction, length, walls, minSize);
        _solids.VisitAlong(from, direction, ball.Extents, ref visitor);
        return visitor.MaxDistance;
    }

    /// <summary>The offset that pushes a sphere out of all static colliders of the given minimum size.</summary>
    internal Vector3 Depenetrate(Vector3 point, float radius, LayerMask walls, float breadth = 0f)
    {
        SyncTransforms();
        var offset = Vector3.Zero;
        for (var i = 0; i < 4; i++)
        {
            var ball = new Capsule(point + offset, default, radius);
            var visitor = new NearestVisitor(ball, walls, breadth);
            _solids.VisitOverlapping(ball.Bounds, ref visitor);
            if (visitor.Nearest.Distance >= 0f)
            {
                break;
            }

            offset -= visitor.Nearest.Normal * (visitor.Nearest.Distance - 1e-3f);
        }

        return offset;
    }

    /// <summary>Syncs all moved colliders with their transforms.</summary>
    internal void SyncTransforms()
    {
        foreach (var collider in _stale)
        {
            collider.Refresh();
        }

        _stale.Clear();
    }

    private bool CastNearest(
        in Capsule shape, Vector3 direction, float length, LayerMask mask, bool withTriggers, out CastHit hit)
    {
        hit = default;
        return Cast(shape, direction, length, mask, withTriggers, new Span<CastHit>(ref hit), reportInside: false) > 0;
    }

    private int Cast(
        in Capsule shape, Vector3 direction, float length, LayerMask mask, bool withTriggers, Span<CastHit> hits, bool reportInside)
    {
        SyncTransforms();
        var unitDirection = direction.Normalized();
        if (unitDirection == Vector3.Zero || hits.IsEmpty)
        {
            return 0;
        }

        var visitor = new CastVisitor(shape, unitDirection, length, mask, hits, reportInside);
        _solids.VisitAlong(shape.Center, unitDirection, shape.Extents, ref visitor);
        if (withTriggers)
        {
            _triggers.VisitAlong(shape.Center, unitDirection, shape.Extents, ref visitor);
        }

        return visitor.Count;
    }

    private int Overlap(in ConvexShape solid, LayerMask mask, bool withTriggers, Span<Collider> found)
    {
        SyncTransforms();
        Span<float> distances = stackalloc float[Math.Min(found.Length, 1024)];
        var visitor = new OverlapVisitor(solid, mask, found[..distances.Length], distances);
        var area = solid.GetBounds();
        _solids.VisitOverlapping(area, ref visitor);
        if (withTriggers)
        {
            _triggers.VisitOverlapping(area, ref visitor);
        }

        return visitor.Count;
    }
}
