using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>Vector3 helpers.</summary>
public static class VectorUtility
{
    /// <summary>The point between start and end that is nearest to another.</summary>
    public static Vector3 GetClosestPointOnLine(Vector3 point, Vector3 start, Vector3 end)
    {
        var direction = (end - start).Normalized();
        return start + direction * Math.Clamp(Vector3.Dot(point - start, direction), 0f, Vector3.Distance(start, end));
    }

    /// <summary>Brings the length of a vector between two bounds; zero stays zero.</summary>
    public static Vector3 ClampMagnitude(Vector3 v, float min, float max)
    {
        var square = v.LengthSquared();
        if (square < min * min)
        {
            return v.Normalized() * min;
        }

        return square > max * max ? v.Normalized() * max : v;
    }
}
