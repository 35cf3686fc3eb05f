using System.Numerics;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Rasterizes shapes with exact area coverage for anti-aliasing.</summary>
public static class Rasterizer
{
    /// <summary>Fills a coverage buffer, whose corner lies at the origin; the shape is in pixels with y down.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Fill(Contours shape, int width, int height, Span<float> into, Vector2 origin = default)
    {
        // Each edge adds the change that it makes to the covered area of its row; the running sum is the coverage.
        using var buffer = new ScratchBuffer<float>((width + 1) * height);
        var changes = buffer.Span;
        for (var contour = 0; contour < shape.Count; contour++)
        {
            var points = shape[contour];
            for (var i = 0; i < points.Length; i++)
            {
                AddEdge(changes, width, height, points[i] - origin, points[(i + 1) % points.Length] - origin);
            }
        }

        for (var y = 0; y < height; y++)
        {
            var sum = 0f;
            var row = changes.Slice(y * (width + 1), width);
            var line = into.Slice(y * width, width);
            for (int x = 0, length; x < width; x += length)
            {
                // Between a shape's edges nothing changes.
                sum += row[x];
                length = 1 + Runs.LengthOf(row[(x + 1)..], 0f);
                line.Slice(x, length).Fill(MathF.Min(MathF.Abs(sum), 1f));
            }
        }
    }

    /// <summary>Covers also all within a distance of the edges. Moving the edges instead would turn small holes inside out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Dilate(Contours shape, float distance, int width, int height, Span<float> into)
    {
        // Whole vectors may reach beyond a row's end.
        using var buffer = new ScratchBuffer<float>(width + Vector<float>.Count);
        for (var row = 0; row < height; row++)
        {
            var line = into.Slice(row * width, width);
            line.CopyTo(buffer.Span);
            for (var contour = 0; contour < shape.Count; contour++)
            {
                var points = shape[contour];
                for (var i = 0; i < points.Length; i++)
                {
                    CoverAround(buffer.Span, width, row + 0.5f, points[i], points[i + 1 < points.Length ? i + 1 : 0], distance + 0.5f);
                }
            }

            buffer.Span[..width].CopyTo(line);
        }
    }

    /// <summary>Covers what lies within reach of an edge in one row of pixels, whose outermost pixel is covered in part.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void CoverAround(Span<float> line, int width, float y, Vector2 from, Vector2 to, float reach)
    {
        var rise = MathF.Max(MathF.Max(MathF.Min(from.Y, to.Y) - y, y - MathF.Max(from.Y, to.Y)), 0f);
        if (rise >= reach)
        {
            return;
        }

        var delta = to - from;
        var share = delta / MathF.Max(delta.LengthSquared(), 1e-6f);
        var aside = MathF.Sqrt(reach * reach - rise * rise);
        var first = Math.Max(0, (int)(MathF.Min(from.X, to.X) - aside));
        var end = MathF.Min(width, MathF.Max(from.X, to.X) + aside);
        var offsetY = new Vector<float>(y - from.Y);
        for (var x = first; x < end; x += Vector<float>.Count)
        {
            var offsetX = Vector<float>.Indices + new Vector<float>(x + 0.5f - from.X);
            var along = Vector.Min(Vector.Max(offsetX * share.X + offsetY * share.Y, Vector<float>.Zero), Vector<float>.One);
            var (gapX, gapY) = (offsetX - along * delta.X, offsetY - along * delta.Y);
            var coverage = new Vector<float>(reach) - Vector.SquareRoot(gapX * gapX + gapY * gapY);
            var pixels = line.Slice(x, Vector<float>.Count);
            Vector.Max(new Vector<float>(pixels), Vector.Min(coverage, Vector<float>.One)).CopyTo(pixels);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddEdge(Span<float> changes, int width, int height, Vector2 from, Vector2 to)
    {
        if (from.Y == to.Y)
        {
            return;
        }

        var direction = 1f;
        if (from.Y > to.Y)
        {
            (from, to, direction) = (to, from, -1f);
        }

        var slope = (to.X - from.X) / (to.Y - from.Y);
        var x = from.X - MathF.Min(from.Y, 0f) * slope;
        var lastRow = Math.Min(height, (int)MathF.Ceiling(to.Y));
        for (var row = Math.Max(0, (int)from.Y); row < lastRow; row++)
        {
            var part = MathF.Min(row + 1, to.Y) - MathF.Max(row, from.Y);
            var nextX = x + slope * part;
            AddToRow(changes.Slice(row * (width + 1), width + 1), MathF.Min(x, nextX), MathF.Max(x, nextX), part * direction);
            x = nextX;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddToRow(Span<float> row, float left, float right, float amount)
    {
        left = Math.Clamp(left, 0f, row.Length - 1.001f);
        right = Math.Clamp(right, left, row.Length - 1.001f);
        int first = (int)left, last = (int)MathF.Ceiling(right);
        if (last <= first + 1)
        {
            var inside = (left + right) / 2f - first;
            row[first] += amount * (1f - inside);
            row[first + 1] += amount * inside;
            return;
        }

        var perPixel = 1f / (right - left);
        var start = 1f - (left - first);
        var startArea = perPixel * start * start / 2f;
        var end = right - last + 1f;
        var endArea = perPixel * end * end / 2f;
        row[first] += amount * startArea;
        if (last == first + 2)
        {
            row[first + 1] += amount * (1f - startArea - endArea);
        }
        else
        {
            var second = perPixel * (1.5f - (left - first));
            row[first + 1] += amount * (second - startArea);
            for (var x = first + 2; x < last - 1; x++)
            {
                row[x] += amount * perPixel;
            }

            row[last - 1] += amount * (1f - (second + (last - first - 3) * perPixel) - endArea);
        }

        row[last] += amount * endArea;
    }
}
