/*
 * Paints into a texture on the CPU in two ways. Fill and Rectangle go through Gradient, which
 * rounds its edges to whole pixels and overwrites rows, while Ellipse, Line and Text blend
 * antialiased colour over what is there, pixel by pixel through BlendPixel. Ellipse and Line hand
 * FillShape a function for the depth of a point inside the shape; Text has glyph outlines
 * rasterized into a coverage array. Each public method clips to the texture and returns the
 * painter, so calls chain and later ones cover earlier ones.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Engine.Rendering;

/// <summary>Paints simple shapes into a texture; coordinates are pixels from the upper left corner.</summary>
public sealed class TexturePainter(Texture texture)
{
    public Texture Texture { get; } = texture;

    public TexturePainter Fill(Color color) => Rectangle(0, 0, Texture.Width, Texture.Height, color);

    /// <summary>Overwrites the pixels, alpha included.</summary>
    public TexturePainter Rectangle(float x, float y, float width, float height, Color color) =>
        Gradient(x, y, width, height, color, color);

    /// <summary>A rectangle with a vertical gradient.</summary>
    public TexturePainter Gradient(float x, float y, float width, float height, Color top, Color bottom)
    {
        // Both edges are rounded, not the width, so neighbours that share an edge meet without gap
        // or overlap: x 0.4 and width 10.2 cover columns 0 to 10, and a rectangle from 10.6 starts
        // at 11. An area outside the texture gives an empty range, which FillRow ignores.
        var (left, right) = (Math.Max(0, (int)MathF.Round(x)), Math.Min(Texture.Width, (int)MathF.Round(x + width)));
        var (first, last) = (Math.Max(0, (int)MathF.Round(y)), Math.Min(Texture.Height, (int)MathF.Round(y + height)));
        for (var row = first; row < last; row++)
        {
            // The colour is taken at the row's centre: with y 0 and height 4 the shares of the
            // bottom colour are 0.125, 0.375, 0.625 and 0.875.
            Texture.FillRow(row, left, right, Color.Lerp(top, bottom, (row + 0.5f - y) / height));
        }

        return this;
    }

    /// <summary>An antialiased ellipse, blended over the texture.</summary>
    public TexturePainter Ellipse(float centerX, float centerY, float radiusX, float radiusY, Color color) => FillShape(
        centerX - radiusX, centerY - radiusY, centerX + radiusX, centerY + radiusY, color,
        p => (1f - ((p - new Vector2(centerX, centerY)) / new Vector2(radiusX, radiusY)).Length()) * MathF.Min(radiusX, radiusY));

    /// <summary>A line with round caps, blended over the texture.</summary>
    public TexturePainter Line(Vector2 from, Vector2 to, float thickness, Color color)
    {
        var half = thickness * 0.5f;
        var offset = to - from;
        // The lower bound avoids 0 / 0 when both ends coincide; the nearest point is then the
        // start, and the line becomes a dot.
        var square = MathF.Max(offset.LengthSquared(), 1e-6f);
        return FillShape(
            MathF.Min(from.X, to.X) - half, MathF.Min(from.Y, to.Y) - half,
            MathF.Max(from.X, to.X) + half, MathF.Max(from.Y, to.Y) + half, color,
            p => half - Vector2.Distance(p, from + offset * Math.Clamp(Vector2.Dot(p - from, offset) / square, 0f, 1f)));
    }

    /// <summary>A centred line of text, blended over the texture; the size is the em size.</summary>
    public TexturePainter Text(string text, Font font, float size, Vector2 middle, Color color)
    {
        var width = 0f;
        foreach (var letter in text)
        {
            width += font.Advance(font.File.GlyphOf(letter)) * size;
        }

        // The baseline lies 0.36 em below the middle, as y grows downwards: size 100 around y 50
        // puts it at 86.
        var pen = new Vector2(middle.X - width * 0.5f, middle.Y + size * 0.36f);
        foreach (var letter in text)
        {
            var glyph = font.File.GlyphOf(letter);
            Glyph(font, glyph, size, pen, color);
            pen.X += font.Advance(glyph) * size;
        }

        return this;
    }

    private void Glyph(Font font, int glyph, float size, Vector2 pen, Color color)
    {
        var scale = size / font.File.UnitsPerEm;
        // The argument is a tenth of a pixel in font units: 6.4 for size 32 and 2048 units per em.
        var shape = new Contours(0.1f / scale);
        font.File.Draw(glyph, shape);
        // The glyph's pixel area, with a margin for overhangs.
        var patch = (int)MathF.Ceiling(size * 1.5f);
        // The patch starts on a whole pixel; the pen's fraction stays in the offset below, so
        // glyphs keep their subpixel position.
        var (left, top) = ((int)(pen.X - size * 0.2f), (int)(pen.Y - size * 1.1f));
        // The negative scale flips the outline, whose y points up, into rows that run down.
        shape.Transform(new Matrix3x2(scale * font.Stretch, 0f, 0f, -scale, pen.X - left, pen.Y - top));
        var coverage = new float[patch * patch];
        Rasterizer.Fill(shape, patch, patch, coverage);
        for (var i = 0; i < coverage.Length; i++)
        {
            var (x, y) = (left + i % patch, top + i / patch);
            if (coverage[i] > 0f && x >= 0 && y >= 0 && x < Texture.Width && y < Texture.Height)
            {
                BlendPixel(x, y, color, coverage[i]);
            }
        }
    }

    /// <summary>Blends a colour over an area; the depth inside the shape, clamped to 0..1, is the coverage.</summary>
    private TexturePainter FillShape(float left, float top, float right, float bottom, Color color, Func<Vector2, float> depth)
    {
        // The margin around the bounds leaves room for the soft edge. A pixel centre on the
        // outline gets coverage 0.5, one half a pixel inside gets 1, and one half a pixel outside
        // gets 0.
        for (var y = Math.Max(0, (int)top - 1); y < Math.Min(Texture.Height, (int)bottom + 2); y++)
        {
            for (var x = Math.Max(0, (int)left - 1); x < Math.Min(Texture.Width, (int)right + 2); x++)
            {
                BlendPixel(x, y, color, Math.Clamp(depth(new Vector2(x + 0.5f, y + 0.5f)) + 0.5f, 0f, 1f));
            }
        }

        return this;
    }

    private void BlendPixel(int x, int y, Color color, float share)
    {
        share *= color.A;
        if (share > 0f)
        {
            var below = Texture[x, y];
            // Alpha is combined separately, so it only grows: 0.5 below with a share of 0.5 gives
            // 0.75.
            Texture[x, y] = Color.Lerp(below, color.WithAlpha(1f), share) with { A = below.A + (1f - below.A) * share };
        }
    }
}
