using System.Numerics;

namespace Skyline.Engine.Ui.Elements;

/// <summary>Cuts a sector out of a rectangle; angles are fractions of a circle, clockwise from the top.</summary>
internal static class Sector
{
    /// <summary>The centre, both ends and the four corners.</summary>
    public const int MaxPoints = 7;

    public static int Cut(Rect area, float from, float to, Span<Vector2> into)
    {
        into[0] = area.Center;
        into[1] = EdgePoint(area, from);
        var count = 2;
        for (var corner = 1f / 8f; corner < 1f; corner += 1f / 4f)
        {
            if (corner > from && corner < to)
            {
                into[count++] = EdgePoint(area, corner);
            }
        }

        into[count++] = EdgePoint(area, to);
        return count;
    }

    /// <summary>Intersects the angle's ray with the unit square, then scales to the rectangle.</summary>
    private static Vector2 EdgePoint(Rect area, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.Tau);
        return area.Center + area.Size / 2f * new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
    }
}
