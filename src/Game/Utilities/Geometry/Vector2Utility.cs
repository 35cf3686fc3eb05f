using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Utilities.Geometry;

/// <summary>Helpers for Vector2 as a ground direction or as a range with bounds in either order.</summary>
public static class Vector2Utility
{
    public static float Min(this Vector2 vector) => MathF.Min(vector.X, vector.Y);

    public static float Max(this Vector2 vector) => MathF.Max(vector.X, vector.Y);

    /// <summary>The ground direction in the world.</summary>
    public static Vector3 ToVector3(this Vector2 vector) => new(vector.X, 0f, vector.Y);

    /// <summary>The part of a world direction that lies on the ground.</summary>
    public static Vector2 ToHorizontalVector2(this Vector3 vector) => new(vector.X, vector.Z);

    public static Vector3 SetYAxis(this Vector3 vector, float y) => vector.WithY(y);

    /// <summary>The part of a vector that lies along a direction; zero where that has no length.</summary>
    public static Vector3 ProjectTo(this Vector3 vector, Vector3 normal) => Maths.Project(vector, normal);

    /// <summary>The direction at an angle in degrees, counted from right toward up.</summary>
    public static Vector2 Vector2FromAngle(float a)
    {
        var (sin, cos) = MathF.SinCos(a * Maths.DegreesToRadians);
        return new Vector2(cos, sin);
    }

    public static bool IsBetween(this Vector2 range, float value) => value >= range.Min() && value <= range.Max();

    /// <inheritdoc cref="IsBetween(Vector2, float)"/>
    public static bool IsBetween(this float value, Vector2 range) => range.IsBetween(value);

    public static float MedianPosition(this Vector2 range) => (range.X + range.Y) / 2f;

    /// <summary>Interpolates within the range, optionally through a curve.</summary>
    public static float MathLerp(this Vector2 vector, float lerp, Curve? evaluator = null) =>
        Maths.Lerp(vector.X, vector.Y, evaluator?.Evaluate(lerp) ?? lerp);

    /// <summary>
    /// The point on the edge of a rectangle around the origin in a direction: degrees clockwise from up, where 45 is the corner.
    /// </summary>
    public static Vector2 GetPointOnRect(Rect rect, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)) * rect.Size / 2f;
    }
}
