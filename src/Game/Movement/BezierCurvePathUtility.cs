using System.Numerics;

namespace Skyline.Movement;

/// <summary>Cubic Bezier helpers.</summary>
public static class BezierCurvePathUtility
{
    public static Vector3 CalculatePathPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        var rest = 1f - t;
        return rest * rest * rest * p0 + 3f * rest * rest * t * p1 + 3f * rest * t * t * p2 + t * t * t * p3;
    }

    /// <summary>Approximated by line segments; 0 for fewer than two.</summary>
    public static float GetPathLength(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int pointCount)
    {
        var length = 0f;
        var last = p0;
        for (var i = 1; pointCount > 1 && i <= pointCount; i++)
        {
            var next = CalculatePathPoint(p0, p1, p2, p3, (float)i / pointCount);
            length += Vector3.Distance(last, next);
            last = next;
        }

        return length;
    }
}
