using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>A shape as closed polylines, with curves flattened.</summary>
public sealed class Contours(float tolerance) : IPathSink
{
    private const int MostPieces = 64;
    private const float FarthestCorner = 1.5f;

    private readonly List<Vector2> _points = [];
    private readonly List<int> _starts = [];

    public int Count => _starts.Count;

    public Rect Bounds
    {
        get
        {
            if (_points.Count == 0)
            {
                return default;
            }

            Vector2 min = _points[0], max = min;
            foreach (var point in _points)
            {
                min = Vector2.Min(min, point);
                max = Vector2.Max(max, point);
            }

            return Rect.Between(min, max);
        }
    }

    public ReadOnlySpan<Vector2> this[int contour] => Writable(contour);

    public void MoveTo(Vector2 point)
    {
        _starts.Add(_points.Count);
        _points.Add(point);
    }

    public void LineTo(Vector2 point)
    {
        if (point != _points[^1])
        {
            _points.Add(point);
        }
    }

    public void CurveTo(Vector2 control, Vector2 point)
    {
        var start = _points[^1];
        var pieces = PiecesFor((start - control * 2f + point).Length() / 4f);
        for (var i = 1; i <= pieces; i++)
        {
            var t = (float)i / pieces;
            LineTo(Vector2.Lerp(Vector2.Lerp(start, control, t), Vector2.Lerp(control, point, t), t));
        }
    }

    public void CurveTo(Vector2 control, Vector2 secondControl, Vector2 point)
    {
        var start = _points[^1];
        var bend = MathF.Max((start - control * 2f + secondControl).Length(), (control - secondControl * 2f + point).Length());
        var pieces = PiecesFor(bend * 0.75f);
        for (var i = 1; i <= pieces; i++)
        {
            float t = (float)i / pieces, rest = 1f - t;
            LineTo(start * (rest * rest * rest) + control * (3f * rest * rest * t)
                + secondControl * (3f * rest * t * t) + point * (t * t * t));
        }
    }

    public void Transform(in Matrix3x2 matrix)
    {
        foreach (ref var point in CollectionsMarshal.AsSpan(_points))
        {
            point = Vector2.Transform(point, matrix);
        }
    }

    /// <summary>Moves every edge outward; holes, which wind the other way, shrink.</summary>
    public void Embolden(float distance)
    {
        for (var contour = 0; contour < Count; contour++)
        {
            var points = Writable(contour);
            var old = points.ToArray();
            for (var i = 0; i < old.Length; i++)
            {
                Vector2 before = (old[i] - old[(i + old.Length - 1) % old.Length]).Normalized();
                Vector2 after = (old[(i + 1) % old.Length] - old[i]).Normalized();
                var cosine = Vector2.Dot(before, after);
                var normal = new Vector2(-(before.Y + after.Y), before.X + after.X);
                // Miter limit.
                var reach = MathF.Min(1f / MathF.Max(1f + cosine, 0.01f), FarthestCorner / MathF.Max(normal.Length(), 0.01f));
                points[i] = old[i] + normal * (distance * reach);
            }
        }
    }

    private Span<Vector2> Writable(int contour)
    {
        var start = _starts[contour];
        var end = contour + 1 < _starts.Count ? _starts[contour + 1] : _points.Count;
        return CollectionsMarshal.AsSpan(_points)[start..end];
    }

    private int PiecesFor(float bend) => Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(bend / tolerance)), 1, MostPieces);
}
