using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>Characters of the old quarter's signs that are made of straight strokes only: middle, mountain, sun, field and the
/// like.</summary>
internal static class Glyphs
{
    // Each stroke is a rectangle: x, y, width and height in tenths.
    private static readonly float[][] Strokes =
    [
        [1, 2, 8, 1, 1, 2, 1, 5, 8, 2, 1, 5, 1, 6, 8, 1, 4.5f, 0, 1, 10],
        [1, 4, 1, 5, 8, 4, 1, 5, 1, 8.5f, 8, 1, 4.5f, 0, 1, 9],
        [2, 0, 6, 1, 2, 0, 1, 10, 7, 0, 1, 10, 2, 4.5f, 6, 1, 2, 9, 6, 1],
        [1, 1, 8, 1, 1, 1, 1, 8, 8, 1, 1, 8, 1, 8, 8, 1, 1, 4.5f, 8, 1, 4.5f, 1, 1, 8],
        [1, 0.5f, 8, 1, 1.5f, 4.5f, 7, 1, 0.5f, 9, 9, 1, 4.5f, 0.5f, 1, 9],
        [0.5f, 3, 9, 1, 4.5f, 0, 1, 9.5f, 1, 9, 8, 1],
        [1, 1, 8, 1, 4.5f, 1, 1, 8, 0.5f, 9, 9, 1, 4.5f, 4.5f, 3.5f, 1],
        [0.5f, 1, 9, 1, 4.5f, 1, 1, 9, 1.5f, 3, 1, 2.5f, 7.5f, 3, 1, 2.5f, 0.5f, 5.5f, 9, 1],
    ];

    public static int Count => Strokes.Length;

    /// <summary>The rectangles of a character of unit size, from its upper left corner.</summary>
    public static IEnumerable<(float X, float Y, float Width, float Height)> StrokesOf(int glyph) =>
        Strokes[glyph].Chunk(4).Select(static s => (s[0] / 10f, s[1] / 10f, s[2] / 10f, s[3] / 10f));

    public static void Paint(FacadeCell cell, int glyph, float x, float y, float size, Color color)
    {
        foreach (var stroke in StrokesOf(glyph))
        {
            cell.Rectangle(x + stroke.X * size, y + stroke.Y * size, stroke.Width * size, stroke.Height * size, color);
        }
    }
}
