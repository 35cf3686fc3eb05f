using System.Numerics;
using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Skyline.Engine.Physics;

/// <summary>Pairs a dynamic body with its Jitter body, whose origin is the centre of mass.</summary>
internal sealed class SimulatedBody(PhysicsBody body, RigidBody rigid)
{
    private static readonly List<Collider> Found = [];

    private Vector3 _middle;
    private Vector3 _velocity;
    private Vector3 _angularVelocity;

    public PhysicsBody Body { get; } = body;

    public RigidBody Rigid { get; } = rigid;

    /// <summary>Rebuilds the Jitter shapes from the body's colliders.</summary>
    public void Rebuild(Dictionary<IDynamicTreeProxy, Collider> colliders)
    {
        Body.NeedsRebuild = false;
        Body.IsMoved = true;
        Rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        Rigid.MotionType = Body.IsKinematic ? MotionType.Static : MotionType.Dynamic;
        Rigid.EnableCcd = true;
        if (Body.IsKinematic)
        {
            return;
        }

        Body.Object.CollectInChildren(Found);
        Found.RemoveAll(collider => collider.IsTrigger || !collider.IsRunning || collider.Body != Body);
        var back = Quaternion.Conjugate(Body.Object.Rotation);
        _middle = Vector3.Zero;
        foreach (var collider in Found)
        {
            _middle += Vector3.Transform(collider.Shape.Center - Body.Object.Position, back) / Found.Count;
        }

        foreach (var collider in Found)
        {
            var solid = collider.Shape;
            var offset = Vector3.Transform(solid.Center - Body.Object.Position, back) - _middle;
            var shape = JitterShapes.Create(solid, offset, back * solid.Rotation);
            Rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
            colliders.Add(shape, collider);
        }

        Rigid.SetMassInertia(Body.Mass);
        Found.Clear();
    }

    /// <summary>Copies changes made by code since the last step into the simulation.</summary>
    public void SyncToSimulation()
    {
        if (Body.IsMoved)
        {
            var rotation = Body.Object.Rotation;
            Rigid.Position = (Body.Object.Position + Vector3.Transform(_middle, rotation)).ToJitter();
            Rigid.Orientation = rotation.ToJitter();
            Body.IsMoved = false;
        }

        if (Body.IsKinematic)
        {
            return;
        }

        if (Body.Velocity != _velocity || Body.AngularVelocity != _angularVelocity || Rigid.AffectedByGravity != Body.UsesGravity)
        {
            Rigid.AffectedByGravity = Body.UsesGravity;
            Rigid.Velocity = Body.Velocity.ToJitter();
            Rigid.AngularVelocity = Body.AngularVelocity.ToJitter();
            Rigid.SetActivationState(true);
        }

        if (Body.Torque != Vector3.Zero)
        {
            Rigid.Torque += Body.Torque.ToJitter();
            Rigid.SetActivationState(true);
            Body.Torque = Vector3.Zero;
        }
    }

    public void SyncFromSimulation()
    {
        if (Body.IsKinematic || !Rigid.IsActive)
        {
            return;
        }

        Body.Velocity = _velocity = Rigid.Velocity.ToVector();
        Body.AngularVelocity = _angularVelocity = Rigid.AngularVelocity.ToVector();
        var rotation = Rigid.Orientation.ToQuaternion();
        var owner = Body.Object;
        owner.SetPositionAndRotation(Rigid.Position.ToVector() - Vector3.Transform(_middle, rotation), rotation);

        // Reading the transform re-arms the moved notification.
        _ = owner.Position;
        Body.IsMoved = false;
    }
}
