using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>2D distance functions and noise for procedural textures.</summary>
internal static class Pattern
{
    /// <summary>The distance to a band around a value.</summary>
    public static float Band(float value, float middle, float breadth) => MathF.Abs(value - middle) - breadth * 0.5f;

    /// <summary>The distance to a stroke from one point to another that may grow thinner.</summary>
    public static float Stroke(Vector2 at, Vector2 from, Vector2 to, float fromRadius, float toRadius)
    {
        var offset = to - from;
        var t = Math.Clamp(Vector2.Dot(at - from, offset) / offset.LengthSquared(), 0f, 1f);
        return Vector2.Distance(at, from + offset * t) - (fromRadius + (toRadius - fromRadius) * t);
    }

    /// <summary>Smooth noise, -1..1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Noise(Vector3 at)
    {
        var cell = new Vector3(MathF.Floor(at.X), MathF.Floor(at.Y), MathF.Floor(at.Z));
        var t = at - cell;
        t = t * t * (new Vector3(3f) - 2f * t);
        return Lerp(
            Lerp(
                Lerp(Hash(cell), Hash(cell + Vector3.UnitX), t.X),
                Lerp(Hash(cell + Vector3.UnitY), Hash(cell + new Vector3(1f, 1f, 0f)), t.X),
                t.Y),
            Lerp(
                Lerp(Hash(cell + Vector3.UnitZ), Hash(cell + new Vector3(1f, 0f, 1f)), t.X),
                Lerp(Hash(cell + new Vector3(0f, 1f, 1f)), Hash(cell + Vector3.One), t.X),
                t.Y),
            t.Z);
    }

    /// <summary>The distance to stripes that repeat with a period.</summary>
    public static float Stripes(float value, float period, float breadth) =>
        MathF.Abs(value - MathF.Round(value / period) * period) - breadth * 0.5f;

    /// <summary>The distance to a rectangle around a centre, seen from the front or back.</summary>
    public static float Rectangle(Vector3 at, float x, float y, float halfWidth, float halfHeight) =>
        MathF.Max(MathF.Abs(at.X - x) - halfWidth, MathF.Abs(at.Y - y) - halfHeight);

    /// <summary>The distance to a disc, seen from the front or back.</summary>
    public static float Disc(Vector3 at, float x, float y, float radius) => new Vector2(at.X - x, at.Y - y).Length() - radius;

    /// <summary>Lays a colour over another where the distance is negative, and draws an ink line along the border.</summary>
    public static Color Inked(this PaintPoint point, Color under, Color color, float distance)
    {
        var result = point.Over(under, color, distance);
        return point.Over(result, result * 0.42f, MathF.Abs(distance) - 0.0018f);
    }

    private static float Lerp(float a, float b, float t) => a + (b - a) * t;

    private static float Hash(Vector3 cell)
    {
        var hash = (uint)(int)cell.X * 73856093u ^ (uint)(int)cell.Y * 19349663u ^ (uint)(int)cell.Z * 83492791u;
        hash = (hash ^ hash >> 13) * 1274126177u;
        return (hash >> 8 & 0xFFFF) / 32767.5f - 1f;
    }
}
