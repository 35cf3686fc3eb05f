using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>Quaternion helpers: rotation vectors and from-to rotations.</summary>
internal static class QuaternionMath
{
    /// <summary>The shortest rotation as axis times angle in radians.</summary>
    public static Vector3 ToVector(Quaternion rotation)
    {
        var axis = new Vector3(rotation.X, rotation.Y, rotation.Z);
        var w = rotation.W;
        if (w < 0f)
        {
            axis = -axis;
            w = -w;
        }

        var sine = axis.Length();
        return sine < 1e-6f ? axis * 2f : axis * (2f * MathF.Atan2(sine, w) / sine);
    }

    public static Quaternion FromVector(Vector3 vector)
    {
        var angle = vector.Length();
        if (angle < 1e-6f)
        {
            return Quaternion.Identity;
        }

        var (sine, cosine) = MathF.SinCos(angle * 0.5f);
        return new Quaternion(vector * (sine / angle), cosine);
    }

    /// <summary>The shortest rotation from one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = from.Normalized();
        to = to.Normalized();
        var dot = Vector3.Dot(from, to);
        if (dot < -0.9999f)
        {
            var aside = Vector3.Cross(from, MathF.Abs(from.X) < 0.7f ? Vector3.UnitX : Vector3.UnitY);
            return new Quaternion(Vector3.Normalize(aside), 0f);
        }

        return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1f + dot));
    }

    /// <summary>Maps one direction exactly onto another and aligns their secondary axes as closely as possible.</summary>
    public static Quaternion Between(Vector3 from, Vector3 fromAxis, Vector3 to, Vector3 toAxis) =>
        Maths.LookRotation(to, toAxis) * Quaternion.Conjugate(Maths.LookRotation(from, fromAxis));
}
