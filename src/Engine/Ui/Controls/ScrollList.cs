using System.Numerics;

namespace Skyline.Engine.Ui.Controls;

/// <summary>Scrolls oversized content: by dragging, with the wheel, and to follow the focus.</summary>
public sealed class ScrollList : Control
{
    private const float WheelStep = 90f;
    private const float Friction = 5f;
    private const float PullBack = 14f;
    private const float Slowest = 5f;

    /// <summary>Room for what is drawn around a child, such as the frame of the focus.</summary>
    private const float FrameRoom = 20f;

    private Vector2 _velocity;
    private Vector2 _target;
    private bool _isGliding;
    private bool _isDragged;

    public ScrollList() => IsFocusable = false;

    /// <summary>The element that is moved; its anchors and pivot lie at the top left.</summary>
    public Element? Content { get; set; }

    public bool IsHorizontal { get; set; }

    public bool IsVertical { get; set; } = true;

    /// <summary>Scroll position: 0 at the start, 1 at the end.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var range = Range;
            return new Vector2(range.X > 0f ? -Offset.X / range.X : 0f, range.Y > 0f ? Offset.Y / range.Y : 0f);
        }
        set
        {
            Stop();
            Offset = Clamped(new Vector2(-value.X, value.Y) * Range);
        }
    }

    /// <summary>How much larger the content is than the viewport.</summary>
    public Vector2 Range => Content is null ? default : Vector2.Max(Content.Size - Element.Size, Vector2.Zero) * Axes;

    protected internal override bool IsDraggable => true;

    private Vector2 Axes => new(IsHorizontal ? 1f : 0f, IsVertical ? 1f : 0f);

    private Vector2 Offset
    {
        get => Content?.AnchoredPosition ?? default;
        set
        {
            if (Content is not null)
            {
                Content.AnchoredPosition = value;
            }
        }
    }

    /// <summary>Scrolls until a child is fully visible; animated unless the list is hidden.</summary>
    public void ScrollIntoView(Element element, bool isAtOnce = false)
    {
        if (Content is null || element.Canvas is null)
        {
            return;
        }

        var area = element.Rect.Transformed(element.LocalToDrawList);
        var view = Element.Rect.Transformed(Element.LocalToDrawList);
        var scale = view.Width / MathF.Max(Element.Size.X, 1f);
        var room = FrameRoom * scale;
        var shift = new Vector2(
            Missing(area.X - room, area.Right + room, view.X, view.Right), -Missing(area.Y - room, area.Top + room, view.Y, view.Top)) / scale;
        AnimateTo(Offset + shift * Axes);
        if (isAtOnce)
        {
            Offset = _target;
            Stop();
        }

        static float Missing(float low, float high, float viewLow, float viewHigh) =>
            low < viewLow ? viewLow - low : high > viewHigh ? viewHigh - high : 0f;
    }

    protected internal override void OnPressed(Pointer? pointer) => Stop();

    protected internal override void OnDragBegan(Pointer pointer)
    {
        Stop();
        _isDragged = true;
    }

    protected internal override void OnDragged(Pointer pointer)
    {
        var moved = Units(pointer.Delta);
        var past = Offset - Clamped(Offset);
        // Rubber-banding past the ends.
        Offset += moved / (Vector2.One + Vector2.Abs(past) / 60f);
        _velocity = Vector2.Lerp(_velocity, moved / MathF.Max(Runtime.Clock.UnscaledFrameTime, 0.001f), 0.5f);
    }

    protected internal override void OnDragEnded(Pointer pointer) => _isDragged = false;

    protected internal override bool OnScrolled(Vector2 turns)
    {
        if (Range == Vector2.Zero)
        {
            return false;
        }

        // A vertical wheel also scrolls a horizontal list.
        var offset = IsVertical ? new Vector2(turns.X, -turns.Y) : new Vector2(turns.X + turns.Y, 0f);
        AnimateTo((_isGliding ? _target : Offset) + offset * Axes * WheelStep);
        return true;
    }

    protected override void OnFrame()
    {
        if (Content is null || _isDragged)
        {
            return;
        }

        var time = Runtime.Clock.UnscaledFrameTime;
        if (_isGliding)
        {
            Offset = Vector2.Lerp(Offset, _target, 1f - MathF.Exp(-PullBack * time));
            if ((Offset - _target).LengthSquared() < 0.25f)
            {
                Offset = _target;
                _isGliding = false;
            }

            return;
        }

        var held = Clamped(Offset);
        if (held != Offset)
        {
            _velocity = default;
            Offset = (Offset - held).LengthSquared() < 0.25f ? held : Vector2.Lerp(Offset, held, 1f - MathF.Exp(-PullBack * time));
        }
        else if (_velocity.LengthSquared() > Slowest * Slowest)
        {
            Offset += _velocity * time;
            _velocity *= MathF.Exp(-Friction * time);
        }
    }

    private void AnimateTo(Vector2 offset)
    {
        _target = Clamped(offset);
        _velocity = default;
        _isGliding = true;
    }

    private void Stop()
    {
        _velocity = default;
        _isGliding = false;
    }

    private Vector2 Clamped(Vector2 offset) => new(Math.Clamp(offset.X, -Range.X, 0f), Math.Clamp(offset.Y, 0f, Range.Y));

    private Vector2 Units(Vector2 pixels) => pixels * Axes / (Element.Canvas?.PixelsPerUnit ?? 1f);
}
