using System.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Hud.Input;

/// <summary>The on-screen movement stick: a ring with a handle that is dragged from its centre.</summary>
public sealed class VirtualJoystick : Control
{
    private Vector2 _initialAnchoredPosition;
    private bool _isHeld;

    public VirtualJoystick() => IsFocusable = false;

    /// <summary>A child of the stick's area, anchored to its lower left corner and pivoted at its own centre.</summary>
    public required Element Ring { get; init; }

    /// <summary>Centred in the ring.</summary>
    public required Element Handle { get; init; }

    public required ElementGroup Group { get; init; }

    /// <summary>The fraction of the ring's radius that counts as no input.</summary>
    public float DeadZone { get; init; } = 0.1f;

    /// <summary>False moves the ring to wherever a press begins.</summary>
    public bool IsJoystickStatic { get; set; }

    /// <summary>Where the ring rests.</summary>
    public Vector2 InitialAnchoredPosition
    {
        get => _initialAnchoredPosition;
        set => Ring.AnchoredPosition = _initialAnchoredPosition = value;
    }

    /// <summary>At most 1 long; zero at rest.</summary>
    public Vector2 Direction { get; private set; }

    protected override bool IsDraggable => true;

    /// <summary>Returns the stick to rest.</summary>
    public void PointerUp()
    {
        _isHeld = false;
        Direction = Vector2.Zero;
        Handle.AnchoredPosition = Vector2.Zero;
        Ring.AnchoredPosition = _initialAnchoredPosition;
    }

    protected override void OnPressed(Pointer? pointer)
    {
        _isHeld = true;
        if (!IsJoystickStatic)
        {
            Ring.AnchoredPosition = PositionOf(pointer!);
        }

        OnDragged(pointer!);
    }

    protected override void OnDragged(Pointer pointer)
    {
        if (!_isHeld)
        {
            return;
        }

        var radius = Ring.Size.X / 2f;
        var tilt = (PositionOf(pointer) - Ring.AnchoredPosition) / radius;
        tilt /= Math.Max(tilt.Length(), 1f);
        Direction = tilt.Length() > DeadZone ? tilt : Vector2.Zero;
        Handle.AnchoredPosition = tilt * radius;
    }

    protected override void OnReleased(Pointer? pointer) => PointerUp();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        PointerUp();
    }

    private Vector2 PositionOf(Pointer pointer) => Element.FromScreen(pointer.Position) - Element.Rect.Min;
}
