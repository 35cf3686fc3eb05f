using System.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>Triangle normals that stay accurate for millimetre-sized triangles.</summary>
internal static class Triangle
{
    /// <summary>Outward, with a length of twice the area.</summary>
    public static Vector3 Cross(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a);

    /// <summary>Zero for a degenerate triangle.</summary>
    public static Vector3 Normal(Vector3 a, Vector3 b, Vector3 c)
    {
        var cross = Cross(a, b, c);
        var length = cross.Length();
        return length > 1e-12f ? cross / length : Vector3.Zero;
    }
}
