using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>A camera's view frustum, for conservative culling.</summary>
public readonly struct Frustum
{
    private readonly Vector4 _left;
    private readonly Vector4 _right;
    private readonly Vector4 _bottom;
    private readonly Vector4 _top;
    private readonly Vector4 _near;
    private readonly Vector4 _far;

    public Frustum(in Matrix4x4 viewProjection)
    {
        var m = Matrix4x4.Transpose(viewProjection);
        var (x, y, z, w) = (Row(m.M11, m.M12, m.M13, m.M14), Row(m.M21, m.M22, m.M23, m.M24),
            Row(m.M31, m.M32, m.M33, m.M34), Row(m.M41, m.M42, m.M43, m.M44));
        _left = w + x;
        _right = w - x;
        _bottom = w + y;
        _top = w - y;
        _near = w - z;
        _far = z;

        static Vector4 Row(float a, float b, float c, float d) => new(a, b, c, d);
    }

    public bool Intersects(in Bounds box)
    {
        var center = new Vector4(box.Center, 1f);
        var half = new Vector4(box.Size * 0.5f, 0f);
        return IsInsidePlane(_left, center, half) && IsInsidePlane(_right, center, half) && IsInsidePlane(_near, center, half)
            && IsInsidePlane(_top, center, half) && IsInsidePlane(_bottom, center, half) && IsInsidePlane(_far, center, half);
    }

    private static bool IsInsidePlane(Vector4 plane, Vector4 center, Vector4 half) =>
        Vector4.Dot(plane, center) + Vector4.Dot(Vector4.Abs(plane), half) >= 0f;
}
