using System.Numerics;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Hud.Input;

/// <summary>The camera area: it accumulates drags as a rotation offset.</summary>
public sealed class RotationJoystick : Control
{
    private Vector2 _lastTouchPosition;

    public RotationJoystick() => IsFocusable = false;

    public event Action? OnDown;

    public event Action? OnUp;

    public event Action? OnMoving;

    /// <summary>Raised for a press without a drag.</summary>
    public event Action? OnClick;

    /// <summary>The horizontal offset for a drag across the screen's width.</summary>
    public float SensitivityX { get; init; } = 100f;

    /// <summary>The vertical offset for a drag as long as the screen's width.</summary>
    public float SensitivityY { get; init; } = 30f;

    public bool InverseY { get; init; }

    /// <summary>The offset since its reader last zeroed it.</summary>
    public Vector2 InputRotation { get; set; }

    public bool IsDrag { get; private set; }

    protected override bool IsDraggable => true;

    /// <summary>One unit is the screen's width, on both axes.</summary>
    public static Vector2 NormalizePoint(Vector2 point) => point / Runtime.Ui.ScreenSize.X;

    /// <summary>Ends the drag, if there is one.</summary>
    public void PointerUp()
    {
        if (IsDrag)
        {
            IsDrag = false;
            InputRotation = Vector2.Zero;
            OnUp?.Invoke();
        }
    }

    protected override void OnPressed(Pointer? pointer)
    {
        IsDrag = true;
        _lastTouchPosition = NormalizePoint(pointer!.Position);
        OnDown?.Invoke();
    }

    protected override void OnDragged(Pointer pointer)
    {
        if (!IsDrag)
        {
            return;
        }

        var position = NormalizePoint(pointer.Position);
        InputRotation += (position - _lastTouchPosition) * new Vector2(SensitivityX, InverseY ? -SensitivityY : SensitivityY);
        _lastTouchPosition = position;
        OnMoving?.Invoke();
    }

    protected override void OnReleased(Pointer? pointer) => PointerUp();

    protected override void OnClicked() => OnClick?.Invoke();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        PointerUp();
    }
}
