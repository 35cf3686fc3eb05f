using System.Numerics;
using Skyline.Engine.Ui.Shapes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Content.Ui.Startup;

/// <summary>Converts text to vector paths, for logos.</summary>
internal static class Lettering
{
    private const float Lean = 0.16f;

    /// <summary>The path of a line of bold, slanted capitals, starting at the left end of its baseline; y points down.</summary>
    public static string Path(string text, Vector2 start, float size)
    {
        var font = Fonts.Bold;
        var scale = size / font.File.UnitsPerEm;
        var writer = new SvgPathWriter(Matrix3x2.Identity);
        var last = -1;
        foreach (var letter in text)
        {
            var glyph = font.File.GlyphOf(letter);
            start.X += last < 0 ? 0f : font.Kerning(last, glyph) * size;
            writer.Transform = new Matrix3x2(scale, 0f, scale * Lean, -scale, start.X, start.Y);
            font.File.Draw(glyph, writer);
            start.X += font.Advance(glyph) * size;
            last = glyph;
        }

        return writer.ToString();
    }
}
