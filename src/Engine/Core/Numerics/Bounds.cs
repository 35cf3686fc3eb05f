using System.Numerics;

namespace Skyline.Engine.Core.Numerics;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) * 0.5f;

    public Vector3 Size => Max - Min;

    /// <summary>Radius of the bounding sphere.</summary>
    public float Radius => Size.Length() * 0.5f;

    /// <summary>The smallest box around all points; an empty one at the origin where there are none.</summary>
    public static Bounds FromPoints(ReadOnlySpan<Vector3> points)
    {
        if (points.IsEmpty)
        {
            return default;
        }

        var (min, max) = (points[0], points[0]);
        foreach (var point in points)
        {
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }

        return new Bounds(min, max);
    }

    public bool Contains(Vector3 point) => Vector3.Clamp(point, Min, Max) == point;

    public Bounds Expanded(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    /// <summary>The bounds of this box after a transform.</summary>
    public Bounds Transformed(in Matrix4x4 matrix)
    {
        var half = Size * 0.5f;
        var center = Vector3.Transform(Center, matrix);
        var reach = half.X * Vector3.Abs(new Vector3(matrix.M11, matrix.M12, matrix.M13))
            + half.Y * Vector3.Abs(new Vector3(matrix.M21, matrix.M22, matrix.M23))
            + half.Z * Vector3.Abs(new Vector3(matrix.M31, matrix.M32, matrix.M33));
        return new Bounds(center - reach, center + reach);
    }

    public Bounds Union(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
}
