using System.Numerics;
using Skyline.Engine.Windows.Elements;

namespace Skyline.Engine.Windows.Controls;

/// <summary>
/// Makes an element answer to pointers, keys and gamepad. The control under a pointer's press keeps it until the release,
/// unless one above it that takes drags takes over.
/// </summary>
public abstract class Control : ElementPart
{
    private bool _isEnabledByOwner = true;
    private int _overCount;
    private int _heldCount;

    /// <summary>Told whenever <see cref="State"/> changes.</summary>
    public event Action<ControlState>? StateChanged;

    /// <summary>False greys the control out; the groups above have a say as well.</summary>
    public bool IsInteractable
    {
        get => _isEnabledByOwner;
        set
        {
            _isEnabledByOwner = value;
            ShowState();
        }
    }

    /// <summary>Whether keys and gamepad can reach it.</summary>
    public bool IsFocusable { get; set; } = true;

    public ControlState State { get; private set; }

    public bool IsHeld => _heldCount > 0;

    /// <summary>Whether it can be used right now.</summary>
    public bool CanBeUsed => IsRunning && _isEnabledByOwner && Element.IsInteractable;

    /// <summary>True for a control that pointers can drag, also when they were pressed on a control inside it.</summary>
    protected internal virtual bool TakesDrags => false;

    /// <summary>Makes it the one that keys and gamepad act on.</summary>
    public void Focus() => Runtime.Windows.Focus = this;

    internal void ShowState()
    {
        var state = Object is null || !CanBeUsed ? ControlState.Disabled
            : IsHeld ? ControlState.Pressed
            : Runtime.Windows.IsFocusShown ? Runtime.Windows.Focus == this ? ControlState.Focused : ControlState.Normal
            : _overCount > 0 ? ControlState.Hovered
            : ControlState.Normal;
        if (state != State)
        {
            State = state;
            StateChanged?.Invoke(state);
        }
    }

    internal void Enter(Pointer pointer)
    {
        _overCount++;
        ShowState();
        if (CanBeUsed)
        {
            Tell(ControlAct.Approached);
        }
    }

    internal void Leave(Pointer pointer)
    {
        _overCount = Math.Max(_overCount - 1, 0);
        ShowState();
    }

    internal void Press(Pointer? pointer)
    {
        // Keys and gamepad go on from where the pointer was last used.
        if (IsFocusable)
        {
            Focus();
        }

        _heldCount++;
        ShowState();
        Tell(ControlAct.Pressed);
        OnPressed(pointer);
    }

    internal void Release(Pointer? pointer, bool isClick)
    {
        _heldCount = Math.Max(_heldCount - 1, 0);
        ShowState();
        OnReleased(pointer);
        if (isClick && CanBeUsed)
        {
            OnClicked();
        }
    }

    /// <summary>A press began; without a pointer, by key or gamepad.</summary>
    protected internal virtual void OnPressed(Pointer? pointer)
    {
    }

    protected internal virtual void OnReleased(Pointer? pointer)
    {
    }

    /// <summary>It was pressed and released on the same place.</summary>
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

    /// <summary>A wheel was turned over it or over something inside it; false passes the turn on to what lies above.</summary>
    protected internal virtual bool OnScrolled(Vector2 turns) => false;

    /// <summary>A direction was pressed while it has the focus; false lets the focus move on.</summary>
    protected internal virtual bool OnDirection(Vector2 direction) => false;

    protected void Tell(ControlAct act) => Runtime.Windows.Tell(this, act);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowState();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _overCount = _heldCount = 0;
        Runtime.Windows.Forget(this);
    }
}
