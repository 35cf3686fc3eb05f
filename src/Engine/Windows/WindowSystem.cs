using System.Numerics;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Motion;
using Skyline.Engine.Windows.Painting;

namespace Skyline.Engine.Windows;

/// <summary>
/// All canvases of the running game: lays them out and paints them once a frame, before drawing, and leads pointers, keys and
/// gamepad to their controls. Places on the screen are pixels from its lower left corner.
/// </summary>
public sealed class WindowSystem
{
    private readonly List<Canvas> _canvases = [];
    private readonly Atlas _atlas = new();
    private readonly Brush _brush;
    private readonly PointerTracker _pointers;
    private readonly FocusTracker _focus;
    private bool _isLocked;

    internal WindowSystem(Runtime runtime)
    {
        _brush = new Brush(_atlas);
        _pointers = new PointerTracker(this);
        _focus = new FocusTracker(this);
        runtime.On(FramePhase.PointerEvents, _pointers.Update);
        runtime.On(FramePhase.ClipEvents, () => Clips.Advance(runtime.Clock));
        runtime.On(FramePhase.Layout, Update);
    }

    /// <summary>Told of everything that a player does with a control.</summary>
    public event Action<Control, ControlAct>? Acted;

    /// <summary>The player asked to go back, by key or gamepad.</summary>
    public event Action? Cancelled;

    /// <summary>The size of the window's picture in pixels, which the drawing side sets before each frame.</summary>
    public Vector2 ScreenSize { get; set; } = new(1280f, 720f);

    /// <summary>The pixels along each edge that a display hides; a window on a desktop has none.</summary>
    public Margins CoveredEdges { get; set; }

    /// <summary>The part of the screen that the player is sure to see.</summary>
    public Rect SafeArea => Rect.Between(
        new Vector2(CoveredEdges.Left, CoveredEdges.Bottom), ScreenSize - new Vector2(CoveredEdges.Right, CoveredEdges.Top));

    /// <summary>What is to be drawn, in this order: canvases in the world first, then those on the screen, the topmost last.</summary>
    public IReadOnlyList<IPaintedCanvas> Canvases => _canvases;

    public IReadOnlyList<Pointer> Pointers => _pointers.All;

    /// <summary>The control that keys and gamepad act on.</summary>
    public Control? Focus
    {
        get => _focus.Current;
        set => _focus.Current = value;
    }

    /// <summary>The focus shows from the first key on until a pointer is used again.</summary>
    public bool IsFocusShown => _focus.IsShown;

    /// <summary>While this is set, controls feel neither pointers nor keys nor a gamepad.</summary>
    public bool IsLocked
    {
        get => _isLocked;
        set
        {
            _isLocked = value;
            if (value)
            {
                DropSubmit();
            }
        }
    }

    internal ClipClocks Clips { get; } = new();

    internal IReadOnlyList<Canvas> AllCanvases => _canvases;

    /// <summary>Says where a mouse or a finger is and whether it is pressed; it acts in this frame's moment for pointers.</summary>
    public void SetPointer(int id, Vector2 place, bool isDown) => _pointers.Set(id, place, isDown);

    /// <summary>Says that a finger was lifted or that the mouse left the window.</summary>
    public void RemovePointer(int id) => _pointers.Remove(id);

    /// <summary>Turns the wheel over whatever lies under a pointer, in steps: y away from the player, x to the right.</summary>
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

    /// <summary>The topmost element that takes pointers at a place of the screen.</summary>
    public Element? ElementAt(Vector2 place)
    {
        for (var i = _canvases.Count - 1; i >= 0 && !IsLocked; i--)
        {
            if (!_canvases[i].IsInWorld && _canvases[i].ElementAt(place) is { } element)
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

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    internal void Tell(Control control, ControlAct act)
    {
        try
        {
            Acted?.Invoke(control, act);
        }
        catch (Exception error)
        {
            Log.Error($"A listener to {control}", error);
        }
    }

    /// <summary>The end of a press won't be heard any more: whatever it holds is let go without a click.</summary>
    internal void DropSubmit() => _focus.Drop();

    internal void HideFocus() => _focus.Hide();

    internal void Forget(Control control)
    {
        _pointers.Forget(control);
        _focus.Forget(control);
    }

    internal void SortCanvases()
    {
        // An insertion sort, because canvases of the same order have to stay as they came.
        for (var i = 1; i < _canvases.Count; i++)
        {
            for (var k = i; k > 0 && Height(_canvases[k]) < Height(_canvases[k - 1]); k--)
            {
                (_canvases[k], _canvases[k - 1]) = (_canvases[k - 1], _canvases[k]);
            }
        }

        static long Height(Canvas canvas) => canvas.Order + (canvas.IsInWorld ? 0L : 1L << 40);
    }

    private void Update()
    {
        // What a control tells its listeners may open and close canvases.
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
    }
}
