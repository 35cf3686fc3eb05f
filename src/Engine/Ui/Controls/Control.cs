using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Controls;

/// <summary>
/// Makes an element respond to pointers, keys and gamepad. The pressed control captures the pointer until release, unless a draggable
/// ancestor takes over.
/// </summary>
public abstract class Control : UiComponent
{
    private bool _isEnabledByOwner = true;
    private int _overCount;
    private int _heldCount;

    /// <summary>Raised when <see cref="State"/> changes.</summary>
    public event Action<ControlState>? StateChanged;

    /// <summary>Raised when a pointer or a key presses the control.</summary>
    public event Action? Pressed;

    /// <summary>Raised when a press ends, with or without a click.</summary>
    public event Action? Released;

    /// <summary>Raised when a pointer moves off the control, pressed or not.</summary>
    public event Action? PointerExited;

    /// <summary>False greys the control out; parent groups can disable it too.</summary>
    public bool IsInteractable
    {
        get => _isEnabledByOwner;
        set
        {
            _isEnabledByOwner = value;
            RefreshState();
        }
    }

    /// <summary>Whether keys and gamepad can move the focus to it.</summary>
    public bool IsFocusable { get; set; } = true;

    /// <summary>Where the focus goes on up: to the nearest control in it, wherever that lies.</summary>
    public SceneObject? NeighbourAbove { get; set; }

    /// <summary>Where the focus goes on down: to the nearest control in it, wherever that lies.</summary>
    public SceneObject? NeighbourBelow { get; set; }

    /// <summary>Whether it heads what lies below it, as a tab does: from there, only up leads to it, not left or right.</summary>
    public bool IsHeader { get; set; }

    public ControlState State { get; private set; }

    public bool IsHeld => _heldCount > 0;

    /// <summary>Whether it can be used right now.</summary>
    public bool CanBeUsed => IsRunning && _isEnabledByOwner && Element.IsInteractable;

    /// <summary>Whether it can be dragged, including from a press on a child control.</summary>
    protected internal virtual bool IsDraggable => false;

    /// <summary>Gives it keyboard and gamepad focus.</summary>
    public void Focus() => Runtime.Ui.Focus = this;

    internal void RefreshState()
    {
        var state = FindState();
        if (state != State)
        {
            State = state;
            StateChanged?.Invoke(state);
        }
    }

    internal void Enter(Pointer pointer)
    {
        _overCount++;
        RefreshState();
        if (CanBeUsed && IsFocusable)
        {
            Raise(ControlEvent.Highlighted);
        }
    }

    internal void Leave(Pointer pointer)
    {
        _overCount = Math.Max(_overCount - 1, 0);
        RefreshState();
        PointerExited?.Invoke();
    }

    internal void Press(Pointer? pointer)
    {
        // Keyboard and gamepad navigation continues from the last pointer press.
        if (IsFocusable)
        {
            Focus();
        }

        _heldCount++;
        RefreshState();
        Raise(ControlEvent.Pressed);
        OnPressed(pointer);
        Pressed?.Invoke();
    }

    internal void Release(Pointer? pointer, bool isClick)
    {
        _heldCount = Math.Max(_heldCount - 1, 0);
        RefreshState();
        OnReleased(pointer);
        Released?.Invoke();
        if (isClick && CanBeUsed)
        {
            OnClicked();
        }
    }

    /// <summary>A press began; the pointer is null for keyboard and gamepad.</summary>
    protected internal virtual void OnPressed(Pointer? pointer)
    {
    }

    protected internal virtual void OnReleased(Pointer? pointer)
    {
    }

    /// <summary>Pressed and released on this control.</summary>
    protected internal virtual void OnClicked()
    {
    }

    protected internal virtual void OnDragBegan(Pointer pointer)
    {
    }

    protected internal virtual void OnDragged(Pointer pointer)
    {
    }

    protected internal virtual void OnDragEnded(Pointer pointer)
    {
    }

    /// <summary>The wheel was scrolled over it or a child; false bubbles the event to the parent.</summary>
    protected internal virtual bool OnScrolled(Vector2 turns) => false;

    /// <summary>A direction was pressed while it has the focus; false lets the focus move on.</summary>
    protected internal virtual bool OnDirection(Vector2 direction) => false;

    protected void Raise(ControlEvent act) => Runtime.Ui.RaiseControlEvent(this, act);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        RefreshState();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _overCount = _heldCount = 0;
        Runtime.Ui.RemoveControl(this);
    }

    private ControlState FindState()
    {
        if (Object is null || !CanBeUsed)
        {
            return ControlState.Disabled;
        }

        if (IsHeld)
        {
            return ControlState.Pressed;
        }

        // While keys or a gamepad are used, a pointer that lies somewhere highlights nothing.
        if (Runtime.Ui.IsFocusShown)
        {
            return Runtime.Ui.Focus == this ? ControlState.Focused : ControlState.Normal;
        }

        return _overCount > 0 ? ControlState.Hovered : ControlState.Normal;
    }
}
