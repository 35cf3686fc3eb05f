using System.Numerics;

namespace Skyline.Engine.Ui.Elements;

/// <summary>Cuts a sector out of a rectangle, clockwise from the top.</summary>
internal static class Sector
{
    /// <summary>The centre, both ends and the four corners.</summary>
    public const int MaxPoints = 7;

    public static int Cut(Rect area, float part, Span<Vector2> into)
    {
        var half = area.Size / 2f;
        into[0] = area.Center;
        into[1] = area.Center + new Vector2(0f, half.Y);
        var count = 2;
        for (var corner = 0; corner < 4; corner++)
        {
            if (part > (corner * 2 + 1) / 8f)
            {
                into[count++] = area.Center + half * new Vector2(corner < 2 ? 1f : -1f, corner is 0 or 3 ? 1f : -1f);
            }
        }

        // Intersects the angle's ray with the unit square, then scales to the rectangle.
        var (sin, cos) = MathF.SinCos(part * MathF.Tau);
        into[count++] = area.Center + half * new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        return count;
    }
}
