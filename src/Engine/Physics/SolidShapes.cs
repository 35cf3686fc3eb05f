using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Creates Jitter shapes.</summary>
internal static class SolidShapes
{
    /// <summary>Creates a shape at an offset in its body's space.</summary>
    public static RigidBodyShape Make(in Solid solid, Vector3 offset, Quaternion rotation)
    {
        if (solid.IsRound && solid.Half != Vector3.Zero)
        {
            var axis = Vector3.Transform(solid.Half, rotation);
            rotation = Maths.LookRotation(Across(axis), axis);
        }

        RigidBodyShape shape = solid switch
        {
            { IsBox: true } => new BoxShape(solid.Half.X * 2f, solid.Half.Y * 2f, solid.Half.Z * 2f),
            { IsRound: false } => new PointCloudShape(Array.ConvertAll(solid.Corners, JitterMaths.ToJitter)),
            { Half: var half } when half == Vector3.Zero => new SphereShape(solid.Radius),
            _ => new CapsuleShape(solid.Radius, solid.Half.Length() * 2f),
        };
        return offset == Vector3.Zero && rotation.IsIdentity
            ? shape
            : new TransformedShape(shape, offset.ToJitter(), JMatrix.CreateFromQuaternion(rotation.ToJitter()));
    }

    private static Vector3 Across(Vector3 axis) =>
        Vector3.Cross(axis, MathF.Abs(axis.X) < MathF.Abs(axis.Z) ? Vector3.UnitX : Vector3.UnitZ);
}
