/*
 * Copies components one for one in both directions, with no change of axes, handedness or scale,
 * so converting a value there and back returns it unchanged.
 */
using System.Numerics;
using Jitter2.LinearMath;

namespace Skyline.Engine.Physics;

/// <summary>Converts vectors and rotations to and from Jitter's types.</summary>
internal static class JitterMaths
{
    public static JVector ToJitter(this Vector3 v) => new(v.X, v.Y, v.Z);

    public static JQuaternion ToJitter(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public static Vector3 ToVector(this JVector v) => new(v.X, v.Y, v.Z);

    public static Quaternion ToQuaternion(this JQuaternion q) => new(q.X, q.Y, q.Z, q.W);
}
