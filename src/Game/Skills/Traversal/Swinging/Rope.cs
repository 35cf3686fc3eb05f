using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>What a rope of some length does to the thing that hangs on it.</summary>
internal static class Rope
{
    public static bool IsTaut(Vector3 toPivot, float length) => toPivot.Length() * (1f + 1e-6f) > length;

    /// <summary>The pull that carries the weight and bends the flight into an arc.</summary>
    public static float GetTension(Vector3 toPivot, float length, Vector3 weight, float mass, Vector3 velocity) =>
        Vector3.Dot(-toPivot.Normalized(), weight) + mass * velocity.LengthSquared() / length;

    /// <summary>As far toward a point as the rope reaches.</summary>
    public static Vector3 GetPointOnLine(Vector3 pivot, Vector3 point, float length) =>
        pivot + (point - pivot).Normalized() * MathF.Min(length, Vector3.Distance(point, pivot));
}
