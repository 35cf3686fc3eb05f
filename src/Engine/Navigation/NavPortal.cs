using System.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>The edge shared with a neighbouring polygon; left and right as seen when walking into that neighbour.</summary>
internal readonly record struct NavPortal(NavPolygon To, Vector2 Left, Vector2 Right)
{
    /// <summary>Finds the edge that two polygons share; touching corners don't count.</summary>
    public static bool TryCreate(NavPolygon from, NavPolygon to, out NavPortal portal)
    {
        var (min, max) = from.Rect.Intersect(to.Rect);
        var size = max - min;
        if (MathF.Abs(size.X) <= NavRect.Epsilon && size.Y > NavRect.Epsilon)
        {
            portal = to.Rect.Min.X > from.Rect.Min.X ? new NavPortal(to, max, min) : new NavPortal(to, min, max);
            return true;
        }

        portal = to.Rect.Min.Y > from.Rect.Min.Y ? new NavPortal(to, min, max) : new NavPortal(to, max, min);
        return MathF.Abs(size.Y) <= NavRect.Epsilon && size.X > NavRect.Epsilon;
    }

    /// <summary>Positive if the second vector points to the left of the first.</summary>
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>The point of the edge on the shortest route between two points.</summary>
    public Vector2 BestCrossing(Vector2 from, Vector2 to)
    {
        var edge = Right - Left;
        var (before, after) = (MathF.Abs(Cross(edge, from - Left)), MathF.Abs(Cross(edge, to - Left)));
        var point = before + after > 0f ? Vector2.Lerp(from, to, before / (before + after)) : from;
        return Left + edge * Math.Clamp(Vector2.Dot(point - Left, edge) / edge.LengthSquared(), 0f, 1f);
    }
}
