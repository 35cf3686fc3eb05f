using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Batching;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Engine.Ui;

/// <summary>
/// Lays out and paints all canvases once per frame and routes input to their controls. Screen positions are pixels from the lower left
/// corner.
/// </summary>
public sealed class UiSystem
{
    private readonly List<Canvas> _canvases = [];
    private readonly TextureAtlas _atlas;
    private readonly UiPainter _brush;
    private readonly PointerTracker _pointers;
    private readonly FocusTracker _focus;
    private readonly HashSet<object> _lockers = [];

    internal UiSystem(Runtime runtime)
    {
        _atlas = new TextureAtlas(IsShown);
        _brush = new UiPainter(_atlas);
        _pointers = new PointerTracker(this);
        _focus = new FocusTracker(this);
        runtime.On(FramePhase.PointerEvents, _pointers.Update);
        runtime.On(FramePhase.ClipEvents, () => Clips.Advance(runtime.Clock));
        runtime.On(FramePhase.Layout, Update);
    }

    /// <summary>Raised for every interaction with a control.</summary>
    public event Action<Control, ControlEvent>? ControlEventRaised;

    /// <summary>The player asked to go back, by key or gamepad.</summary>
    public event Action? Cancelled;

    /// <summary>The memory that cached glyphs and sprites take.</summary>
    public long AtlasSizeInBytes => _atlas.SizeInBytes;

    /// <summary>The framebuffer size in pixels, set by the renderer before each frame.</summary>
    public Vector2 ScreenSize { get; set; } = new(1280f, 720f);

    /// <summary>Pixels hidden by the display along each edge; zero on a desktop.</summary>
    public Margins SafeAreaInsets { get; set; }

    /// <summary>The part of the screen that the player is sure to see.</summary>
    public Rect SafeArea => Rect.Between(
        new Vector2(SafeAreaInsets.Left, SafeAreaInsets.Bottom), ScreenSize - new Vector2(SafeAreaInsets.Right, SafeAreaInsets.Top));

    /// <summary>Canvases in draw order: world space first, then screen space, topmost last.</summary>
    public IReadOnlyList<IRenderedCanvas> Canvases => _canvases;

    public IReadOnlyList<Pointer> Pointers => _pointers.All;

    /// <summary>The control with keyboard and gamepad focus.</summary>
    public Control? Focus
    {
        get => _focus.Current;
        set => _focus.Current = value;
    }

    /// <summary>The focus shows from the first key on until a pointer is used again, and not during play.</summary>
    public bool IsFocusShown => _focus.IsShown;

    /// <summary>Whether all UI input is blocked.</summary>
    public bool IsLocked => _lockers.Count > 0;

    /// <inheritdoc cref="Elements.Graphic.HidesWorld"/>
    public bool HidesWorld => _canvases.Exists(static canvas => canvas.HidesWorld);

    internal UiAnimationUpdater Clips { get; } = new();

    internal IReadOnlyList<Canvas> AllCanvases => _canvases;

    /// <summary>Blocks all UI input until everybody who has locked it has unlocked it.</summary>
    public void Lock(object owner)
    {
        _lockers.Add(owner);
        CancelSubmit();
    }

    public void Unlock(object owner) => _lockers.Remove(owner);

    /// <summary>Sets the state of a mouse or finger, processed in this frame's pointer phase.</summary>
    public void SetPointer(int id, Vector2 position, bool isDown) => _pointers.Set(id, position, isDown);

    /// <summary>Call when a finger lifts or the mouse leaves the window.</summary>
    public void RemovePointer(int id) => _pointers.Remove(id);

    /// <summary>Scrolls whatever is under a pointer, in notches: y up, x right.</summary>
    public void Scroll(int id, Vector2 turns) => _pointers.Scroll(id, turns);

    /// <summary>Moves the focus; once for each press of a direction.</summary>
    public void MoveFocus(Vector2 direction)
    {
        if (!IsLocked)
        {
            _focus.Move(direction);
        }
    }

    /// <summary>Presses or releases the control that has the focus.</summary>
    public void Submit(bool isDown)
    {
        if (!IsLocked)
        {
            _focus.Submit(isDown);
        }
    }

    public void Cancel()
    {
        if (!IsLocked)
        {
            Cancelled?.Invoke();
        }
    }

    /// <summary>Shows where the focus is, without waiting for the first key.</summary>
    public void ShowFocus() => _focus.Show();

    /// <summary>Whether keys may press a control: it is enabled, visible and not covered.</summary>
    public bool IsReachable(Control control) => _focus.IsReachable(control);

    /// <summary>The topmost hit-testable element at a screen position.</summary>
    public Element? ElementAt(Vector2 position)
    {
        for (var i = _canvases.Count - 1; i >= 0 && !IsLocked; i--)
        {
            if (!_canvases[i].IsInWorld && _canvases[i].ElementAt(position) is { } element)
            {
                return element;
            }
        }

        return null;
    }

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        SortCanvases();
    }

    internal void Remove(Canvas canvas)
    {
        _canvases.Remove(canvas);
        _atlas.MarkHidden(canvas.DrawList);
    }

    internal void RaiseControlEvent(Control control, ControlEvent act)
    {
        try
        {
            ControlEventRaised?.Invoke(control, act);
        }
        catch (Exception error)
        {
            Log.Error($"A listener to {control}", error);
        }
    }

    /// <summary>Releases the submitted control without a click, when the key release will never arrive.</summary>
    internal void CancelSubmit() => _focus.CancelPress();

    internal void HideFocus() => _focus.Hide();

    /// <inheritdoc cref="FocusTracker.IsIdle"/>
    internal void SetFocusIdle(bool isIdle) => _focus.IsIdle = isIdle;

    internal void RemoveControl(Control control)
    {
        _pointers.RemoveControl(control);
        _focus.RemoveControl(control);
    }

    internal void SortCanvases()
    {
        // Insertion sort, because it must be stable.
        for (var i = 1; i < _canvases.Count; i++)
        {
            for (var k = i; k > 0 && Height(_canvases[k]) < Height(_canvases[k - 1]); k--)
            {
                (_canvases[k], _canvases[k - 1]) = (_canvases[k - 1], _canvases[k]);
            }
        }

        static long Height(Canvas canvas) => canvas.Order + (canvas.IsInWorld ? 0L : 1L << 40);
    }

    private bool IsShown(Texture texture)
    {
        foreach (var canvas in _canvases)
        {
            if (canvas.DrawList.Uses(texture))
            {
                return true;
            }
        }

        return false;
    }

    private void Update()
    {
        _atlas.Fit(ScreenSize);

        // Event handlers may open and close canvases.
        for (var i = 0; i < _canvases.Count; i++)
        {
            try
            {
                _canvases[i].Update(_brush, _atlas);
            }
            catch (Exception error)
            {
                Log.Error($"The layout of {_canvases[i]}", error);
            }
        }

        _focus.Update();

        try
        {
            _atlas.Paint();
        }
        catch (AggregateException error)
        {
            Log.Error("Pictures of the UI", error);
        }
    }
}
