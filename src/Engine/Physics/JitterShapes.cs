/*
 * Turns a ConvexShape into the Jitter shape a rigid body needs. Create picks the Jitter type, and
 * wraps it in a transform only where it is not centred and upright in the body.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Creates Jitter shapes.</summary>
internal static class JitterShapes
{
    /// <summary>Creates a shape at an offset in its body's space.</summary>
    public static RigidBodyShape Create(in ConvexShape solid, Vector3 offset, Quaternion rotation)
    {
        // Jitter's capsule stands along Y, while HalfExtents holds this one's half axis as a
        // vector. The rotation is therefore replaced by one built from that axis, after it is
        // turned into body space.
        if (solid.IsCapsule && solid.HalfExtents != Vector3.Zero)
        {
            var axis = Vector3.Transform(solid.HalfExtents, rotation);
            rotation = Maths.LookRotation(Across(axis), axis);
        }

        // Order matters: the last two arms are reached only by capsules, and one with a zero half
        // axis becomes a sphere.
        RigidBodyShape shape = solid switch
        {
            { IsBox: true } => new BoxShape(solid.HalfExtents.X * 2f, solid.HalfExtents.Y * 2f, solid.HalfExtents.Z * 2f),
            { IsCapsule: false } => new PointCloudShape(Array.ConvertAll(solid.Vertices, JitterMaths.ToJitter)),
            { HalfExtents: var half } when half == Vector3.Zero => new SphereShape(solid.Radius),
            _ => new CapsuleShape(solid.Radius, solid.HalfExtents.Length() * 2f),
        };
        return offset == Vector3.Zero && rotation.IsIdentity
            ? shape
            : new TransformedShape(shape, offset.ToJitter(), JMatrix.CreateFromQuaternion(rotation.ToJitter()));
    }

    /// <summary>
    /// X is used only when Z is the larger component, so the cross product cannot vanish for a
    /// non-zero axis: (0, 0, 1) gives (0, 1, 0).
    /// </summary>
    private static Vector3 Across(Vector3 axis) =>
        Vector3.Cross(axis, MathF.Abs(axis.X) < MathF.Abs(axis.Z) ? Vector3.UnitX : Vector3.UnitZ);
}
