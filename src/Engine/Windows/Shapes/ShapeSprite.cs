using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Windows.Painting;

namespace Skyline.Engine.Windows.Shapes;

/// <summary>A drawing made of filled and stroked paths. It is rendered in the size that the screen needs, so it stays sharp.</summary>
public sealed class ShapeSprite(string name, float width, float height) : Sprite(name, new Vector2(width, height))
{
    private readonly record struct Layer(string Path, Color Color, Color? ColorEnd, float Stroke);

    private readonly List<Layer> _layers = [];

    /// <summary>Fills a path, y down from the drawing's top left corner; with a second colour, as a gradient from top to bottom.</summary>
    public ShapeSprite Fill(string path, Color? color = null, Color? colorEnd = null)
    {
        _layers.Add(new Layer(path, color ?? Color.White, colorEnd, 0f));
        return this;
    }

    /// <summary>Draws a line with round ends along a path.</summary>
    public ShapeSprite Stroke(string path, float width, Color? color = null)
    {
        _layers.Add(new Layer(path, color ?? Color.White, null, width));
        return this;
    }

    /// <summary>Renders the drawing so that it fills the given number of pixels.</summary>
    internal void Render(int pixelWidth, int pixelHeight, Span<Rgba> into)
    {
        var scale = new Vector2(pixelWidth, pixelHeight) / Size;
        var coverage = new float[pixelWidth * pixelHeight];
        foreach (var layer in _layers)
        {
            var shape = new Contours(0.15f / MathF.Max(scale.X, scale.Y));
            PathData.Draw(layer.Path, shape);
            if (layer.Stroke > 0f)
            {
                var closes = layer.Path.AsSpan().TrimEnd().EndsWith("z", StringComparison.OrdinalIgnoreCase);
                shape = Stroker.Outline(shape, layer.Stroke / 2f, closes);
            }

            shape.Transform(Matrix3x2.CreateScale(scale));
            Coverage.Fill(shape, pixelWidth, pixelHeight, coverage);
            for (var i = 0; i < coverage.Length; i++)
            {
                if (coverage[i] > 0f)
                {
                    var way = (float)(i / pixelWidth) / pixelHeight;
                    var color = layer.ColorEnd is { } end ? Color.Lerp(layer.Color, end, way) : layer.Color;
                    into[i] = Over(color, coverage[i], into[i]);
                }
            }
        }
    }

    private static Rgba Over(Color color, float coverage, Rgba below)
    {
        float alpha = color.A * coverage, rest = below.A / 255f * (1f - alpha), sum = alpha + rest;
        return sum <= 0f
            ? below
            : new Color(
                (color.R * alpha + below.R / 255f * rest) / sum,
                (color.G * alpha + below.G / 255f * rest) / sum,
                (color.B * alpha + below.B / 255f * rest) / sum,
                sum);
    }
}
