using System.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>A line through points in its element's space.</summary>
public sealed class Polyline : Graphic
{
    private readonly List<Vector2> _points = [];
    private float _thickness = 4f;

    public Polyline() => IsHitTestable = false;

    public IReadOnlyList<Vector2> Points => _points;

    public float Thickness
    {
        get => _thickness;
        set => SetVisual(ref _thickness, value);
    }

    /// <summary>Replaces all points; fewer than two draw nothing.</summary>
    public void SetPoints(params ReadOnlySpan<Vector2> points)
    {
        if (!points.SequenceEqual(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_points)))
        {
            _points.Clear();
            _points.AddRange(points);
            Invalidate(changesLayout: false);
        }
    }

    protected internal override void Paint(UiPainter painter, Rect area)
    {
        var transform = painter.Transform;
        var radius = _thickness / 2f;
        for (var i = 1; i < _points.Count; i++)
        {
            var segment = _points[i] - _points[i - 1];
            var rotation = Matrix3x2.CreateRotation(MathF.Atan2(segment.Y, segment.X));
            painter.Transform = rotation * Matrix3x2.CreateTranslation(_points[i - 1]) * transform;
            painter.Box(new Rect(0f, 0f, segment.Length(), 0f).Inflated(radius), new BoxStyle { Fill = Color, Radius = radius });
        }

        painter.Transform = transform;
    }
}
