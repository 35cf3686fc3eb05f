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
        for (var contour = 0; contour < shape.Count; contour++)
        {
            var points = shape[contour];
            for (var i = 0; i < points.Length; i++)
            {
                CoverAround(into, width, height, points[i], points[(i + 1) % points.Length], distance);
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void CoverAround(Span<float> into, int width, int height, Vector2 from, Vector2 to, float distance)
    {
        var delta = to - from;
        var share = delta / MathF.Max(delta.LengthSquared(), 1e-6f);
        var first = Vector2.Max(Vector2.Min(from, to) - new Vector2(distance), Vector2.Zero);
        var end = Vector2.Min(Vector2.Max(from, to) + new Vector2(distance), new Vector2(width, height));
        for (var y = (int)first.Y; y < end.Y; y++)
        {
            for (var x = (int)first.X; x < end.X; x++)
            {
                ref var covered = ref into[y * width + x];
                if (covered < 1f)
                {
                    var offset = new Vector2(x + 0.5f, y + 0.5f) - from;
                    var gap = (offset - delta * Math.Clamp(Vector2.Dot(offset, share), 0f, 1f)).Length();
                    covered = Math.Clamp(distance + 0.5f - gap, covered, 1f);
                }
            }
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
