using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>A vector image of filled and stroked paths, rasterized at its on-screen size.</summary>
public sealed class VectorSprite(string name, float width, float height) : Sprite(name, new Vector2(width, height))
{
    private readonly record struct Layer(string Path, Color Color, Color? ColorEnd, float Stroke);

    /// <summary>Coverage is a running sum, which misses 0 and 1 by up to this much.</summary>
    private const float RoundingError = 1e-4f;

    /// <summary>A large picture is rasterized in bands of about so many pixels, which stay in a core's cache.</summary>
    private const int BandSize = 1 << 16;

    private readonly List<Layer> _layers = [];

    /// <summary>The most pixels a side is rasterized with; large soft pictures are cheaper stretched.</summary>
    public int MaxResolution { get; init; } = 4096;

    /// <summary>Fills a path, y down from the drawing's top left corner; with a second colour, as a gradient from top to bottom.</summary>
    public VectorSprite Fill(string path, Color? color = null, Color? colorEnd = null)
    {
        _layers.Add(new Layer(path, color ?? Color.White, colorEnd, 0f));
        return this;
    }

    /// <summary>Draws a line with round ends along a path.</summary>
    public VectorSprite Stroke(string path, float width, Color? color = null)
    {
        _layers.Add(new Layer(path, color ?? Color.White, null, width));
        return this;
    }

    /// <summary>Rasterizes at the given pixel size: RGBA, top row first.</summary>
    public byte[] Render(int pixelWidth, int pixelHeight)
    {
        var pixels = new byte[pixelWidth * pixelHeight * 4];
        Render(pixelWidth, pixelHeight, pixels);
        return pixels;
    }

    /// <summary>Rasterizes at the given pixel size, a large picture on all cores.</summary>
    internal void Render(int pixelWidth, int pixelHeight, byte[] into)
    {
        var scale = new Vector2(pixelWidth, pixelHeight) / Size;
        var shapes = _layers.ConvertAll(layer => Outline(layer, scale));
        var bandHeight = Math.Max(1, BandSize / pixelWidth);
        ParallelLoop.Run((pixelHeight + bandHeight - 1) / bandHeight, RenderBand);

        void RenderBand(int band)
        {
            var top = band * bandHeight;
            var end = Math.Min(top + bandHeight, pixelHeight);
            for (var i = 0; i < shapes.Count; i++)
            {
                Lay(_layers[i], shapes[i], (top, end), pixelWidth, pixelHeight, MemoryMarshal.Cast<byte, Rgba>(into.AsSpan()));
            }
        }
    }

    private static Contours Outline(Layer layer, Vector2 scale)
    {
        var shape = new Contours(0.15f / MathF.Max(scale.X, scale.Y));
        SvgPath.Draw(layer.Path, shape);
        if (layer.Stroke > 0f)
        {
            var closes = layer.Path.AsSpan().TrimEnd().EndsWith("z", StringComparison.OrdinalIgnoreCase);
            shape = Stroker.Outline(shape, layer.Stroke / 2f, closes);
        }

        shape.Transform(Matrix3x2.CreateScale(scale));
        return shape;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Lay(Layer layer, Contours shape, (int First, int End) rows, int pixelWidth, int pixelHeight, Span<Rgba> into)
    {
        var area = shape.Bounds;
        int left = Math.Max(0, (int)area.X), top = Math.Max(rows.First, (int)area.Y);
        int width = Math.Min(pixelWidth, (int)MathF.Ceiling(area.Right)) - left;
        var height = Math.Min(rows.End, (int)MathF.Ceiling(area.Top)) - top;
        if (width <= 0 || height <= 0)
        {
            return;
        }

        using var buffer = new ScratchBuffer<float>(width * height);
        var coverage = buffer.Span;
        Rasterizer.Fill(shape, width, height, coverage, origin: new Vector2(left, top));
        for (var row = 0; row < height; row++)
        {
            var color = layer.ColorEnd is { } end ? Color.Lerp(layer.Color, end, (float)(top + row) / pixelHeight) : layer.Color;
            Rgba solid = color;
            var line = into.Slice((top + row) * pixelWidth + left, width);
            var shares = coverage.Slice(row * width, width);
            for (int column = 0, length; column < width; column += length)
            {
                var share = shares[column];
                length = Runs.LengthOf(shares[column..], share);
                if (color.A * share >= 1f - RoundingError)
                {
                    line.Slice(column, length).Fill(solid);
                }
                else if (share > RoundingError)
                {
                    Blend(color, share, line.Slice(column, length));
                }
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Blend(Color color, float coverage, Span<Rgba> pixels)
    {
        while (!pixels.IsEmpty)
        {
            var length = Runs.LengthOf(pixels, pixels[0]);
            pixels[..length].Fill(Over(color, coverage, pixels[0]));
            pixels = pixels[length..];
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
