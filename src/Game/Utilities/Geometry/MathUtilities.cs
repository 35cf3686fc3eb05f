using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>Easing functions and ellipse geometry.</summary>
public static class MathUtilities
{
    public static float Sqr(float value) => value * value;

    /// <summary>Ease out.</summary>
    public static float Sinerp(float start, float end, float value) => Maths.Lerp(start, end, MathF.Sin(value * MathF.PI / 2f));

    /// <summary>Ease in.</summary>
    public static float Coserp(float start, float end, float value) => Maths.Lerp(start, end, 1f - MathF.Cos(value * MathF.PI / 2f));

    /// <summary>Ease in and out.</summary>
    public static float CoSinLerp(float start, float end, float value) => Maths.Lerp(start, end, value * value * (3f - 2f * value));

    /// <summary>Where a value lies between three others: 0 at the lowest, 0.5 at the middle one, 1 at the highest.</summary>
    public static float InverseLerp(float max, float med, float min, float value) => value >= med
        ? 0.5f + 0.5f * Maths.InverseLerp(med, max, value)
        : 0.5f * Maths.InverseLerp(min, med, value);

    /// <summary>The point of an ellipse at an angle in degrees: 0 is its top, 90 its right end.</summary>
    public static Vector3 GetEllipsePoint(float radiusX, float radiusY, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new Vector3(radiusX * sin, radiusY * cos, 0f);
    }

    /// <summary>The direction outward at a point of an ellipse.</summary>
    public static Vector2 GetEllipseNormal(Vector2 radius, Vector2 closePointOfEllipse) =>
        (closePointOfEllipse * new Vector2(radius.Y / radius.X, radius.X / radius.Y)).Normalized();
}
