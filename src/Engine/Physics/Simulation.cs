using System.Numerics;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Skyline.Engine.Physics;

/// <summary>Simulates dynamic bodies. Only nearby static colliders are added, so the city costs nothing until something falls.</summary>
internal sealed class Simulation : IBroadPhaseFilter, IDisposable
{
    private readonly World _world = new();
    private readonly List<SimulatedBody> _bodies = [];
    private readonly Dictionary<Collider, RigidBody> _surroundings = [];
    private readonly Dictionary<IDynamicTreeProxy, Collider> _colliders = [];
    private readonly PhysicsWorld _physics;

    public Simulation(PhysicsWorld physics)
    {
        _physics = physics;
        _world.BroadPhaseFilter = this;
    }

    public void Add(PhysicsBody body) => _bodies.Add(new SimulatedBody(body, _world.CreateRigidBody()));

    public void Remove(PhysicsBody body)
    {
        var index = _bodies.FindIndex(simulated => simulated.Body == body);
        if (index >= 0)
        {
            ForgetShapes(_bodies[index].Rigid);
            _world.Remove(_bodies[index].Rigid);
            _bodies.RemoveAt(index);
        }
    }

    /// <summary>The collider moved, changed or was removed; it is added again if a dynamic body is near.</summary>
    public void Invalidate(Collider collider)
    {
        if (_surroundings.Remove(collider, out var rigid))
        {
            ForgetShapes(rigid);
            _world.Remove(rigid);
        }
    }

    public void Step(float seconds)
    {
        var hasFree = false;
        foreach (var simulated in _bodies)
        {
            Prepare(simulated);
            hasFree |= !simulated.Body.IsKinematic;
        }

        if (!hasFree)
        {
            return;
        }

        foreach (var simulated in _bodies)
        {
            TakeUpSurroundings(simulated, seconds);
        }

        _world.Step(seconds, multiThread: false);
        foreach (var simulated in _bodies)
        {
            simulated.SyncFromSimulation();
        }
    }

    public void Dispose() => _world.Dispose();

    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy a, IDynamicTreeProxy b) =>
        _colliders.TryGetValue(a, out var first) && _colliders.TryGetValue(b, out var second)
        && first.IsRunning && second.IsRunning && first.CanCollideWith(second);

    private void Prepare(SimulatedBody simulated)
    {
        if (simulated.Body.NeedsRebuild)
        {
            ForgetShapes(simulated.Rigid);
            simulated.Rebuild(_colliders);
            foreach (var shape in simulated.Rigid.Shapes)
            {
                Invalidate(_colliders[shape]);
            }
        }

        simulated.SyncToSimulation();
    }

    private void TakeUpSurroundings(SimulatedBody simulated, float seconds)
    {
        if (simulated.Body.IsKinematic)
        {
            return;
        }

        foreach (var shape in simulated.Rigid.Shapes)
        {
            var collider = _colliders[shape];
            var reach = simulated.Body.Velocity.Length() * seconds * 2f + 0.2f;
            var visitor = new NeighbourVisitor(this, collider, simulated.Rigid);
            _physics.FindObstacles(collider.Bounds.Expanded(reach), ref visitor);
        }
    }

    private void TakeUp(Collider collider)
    {
        var rigid = _world.CreateRigidBody();
        rigid.MotionType = MotionType.Static;
        var solid = collider.Shape;
        rigid.Position = solid.Center.ToJitter();
        rigid.Orientation = solid.Rotation.ToJitter();
        var shape = JitterShapes.Create(solid, Vector3.Zero, Quaternion.Identity);
        rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
        _colliders.Add(shape, collider);
        _surroundings.Add(collider, rigid);
    }

    private void ForgetShapes(RigidBody rigid)
    {
        foreach (var shape in rigid.Shapes)
        {
            _colliders.Remove(shape);
        }
    }

    private readonly struct NeighbourVisitor(Simulation simulation, Collider collider, RigidBody rigid) : IColliderVisitor
    {
        public float MaxDistance => 0f;

        public void Visit(ColliderProxy proxy)
        {
            var other = proxy.Collider;
            var isFree = other.Body is { IsKinematic: false };
            if (!isFree && !simulation._surroundings.ContainsKey(other) && collider.CanCollideWith(other) && other.IsRunning)
            {
                simulation.TakeUp(other);
                rigid.SetActivationState(true);
            }
        }
    }
}
