using System.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>The facing and size of a triangle, exact for those of a millimetre too.</summary>
internal static class Triangle
{
    /// <summary>Out of the triangle, as long as twice its area.</summary>
    public static Vector3 Cross(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a);

    /// <summary>The direction out of the triangle; zero where its corners lie on one line.</summary>
    public static Vector3 Normal(Vector3 a, Vector3 b, Vector3 c)
    {
        var cross = Cross(a, b, c);
        var length = cross.Length();
        return length > 1e-12f ? cross / length : Vector3.Zero;
    }
}
