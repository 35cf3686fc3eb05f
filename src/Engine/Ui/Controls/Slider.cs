using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Controls;

/// <summary>Shows a value as the length of a bar, optionally draggable.</summary>
public sealed class Slider : Control
{
    private const float KeyStep = 0.05f;

    private float _value;
    private float _min;
    private float _max = 1f;

    public event Action<float>? Changed;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Value = _value;
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
        }
    }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, _min, MathF.Max(_min, _max));
            if (_value != value)
            {
                _value = value;
                Show();
                Changed?.Invoke(value);
            }
        }
    }

    /// <summary>Snap increment; 0 is continuous.</summary>
    public float Step { get; set; }

    /// <summary>The fill element; its parent is the track.</summary>
    public Element? Bar { get; set; }

    /// <summary>The element positioned at the value.</summary>
    public Element? Handle { get; set; }

    /// <summary>The value mapped to 0..1.</summary>
    public float NormalizedValue => Maths.InverseLerp(_min, _max, _value);

    protected internal override bool IsDraggable => true;

    protected internal override void OnPressed(Pointer? pointer)
    {
        if (pointer is not null)
        {
            Follow(pointer);
        }
    }

    protected internal override void OnDragged(Pointer pointer) => Follow(pointer);

    protected internal override bool OnDirection(Vector2 direction)
    {
        if (direction.X == 0f)
        {
            return false;
        }

        SetByPlayer(_value + MathF.Sign(direction.X) * (Step > 0f ? Step : (_max - _min) * KeyStep));
        return true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    private void Follow(Pointer pointer)
    {
        var track = Bar?.Object.Parent?.Get<Element>() ?? Element;
        var position = track.FromScreen(pointer.Position);
        SetByPlayer(Maths.Lerp(_min, _max, (position.X - track.Rect.X) / MathF.Max(track.Rect.Width, 1f)));
    }

    private void SetByPlayer(float value)
    {
        var before = _value;
        Value = Step > 0f ? _min + MathF.Round((value - _min) / Step) * Step : value;
        if (_value != before)
        {
            Raise(ControlEvent.Changed);
        }
    }

    private void Show()
    {
        if (Bar is not null)
        {
            Bar.AnchorMax = Bar.AnchorMax with { X = NormalizedValue };
        }

        if (Handle is not null)
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = NormalizedValue };
            Handle.AnchorMax = Handle.AnchorMax with { X = NormalizedValue };
        }
    }
}
