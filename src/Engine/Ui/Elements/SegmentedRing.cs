using System.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>Draws a ring sprite as equal segments, clockwise from the top, with the last ones removed.</summary>
public sealed class SegmentedRing : Graphic
{
    private Sprite? _sprite;
    private float _segmentCount = 1f;
    private float _removedSegments;
    private float _gap = 0.02f;

    public SegmentedRing() => IsHitTestable = false;

    /// <summary>The whole ring.</summary>
    public Sprite? Sprite
    {
        get => _sprite;
        set => SetVisual(ref _sprite, value);
    }

    public float SegmentCount
    {
        get => _segmentCount;
        set => SetVisual(ref _segmentCount, value);
    }

    /// <summary>A fraction leaves part of a segment.</summary>
    public float RemovedSegments
    {
        get => _removedSegments;
        set => SetVisual(ref _removedSegments, value);
    }

    /// <summary>The space between two segments, as a fraction of the circle.</summary>
    public float Gap
    {
        get => _gap;
        set => SetVisual(ref _gap, value);
    }

    protected internal override void Paint(UiPainter painter, Rect area)
    {
        if (_sprite is null)
        {
            return;
        }

        Span<Vector2> sector = stackalloc Vector2[Sector.MaxPoints];
        var gap = _segmentCount > 1f ? _gap : 0f;
        var shown = _segmentCount - Math.Max(_removedSegments, 0f);
        for (var i = 0; i < shown; i++)
        {
            var from = i / _segmentCount + gap / 2f;
            var to = from + (1f / _segmentCount - gap) * Math.Min(shown - i, 1f);
            painter.SpritePart(area, _sprite, Color, sector[..Sector.Cut(area, from, to, sector)]);
        }
    }
}
