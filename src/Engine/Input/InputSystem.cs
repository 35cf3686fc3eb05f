using System.Numerics;
using Skyline.Engine.Core;

namespace Skyline.Engine.Input;

/// <summary>
/// Keyboard, mouse and gamepad state. A press or release is visible for exactly one frame, and in the first physics step after it. Scripts
/// use the same setters as the real device.
/// </summary>
public sealed class InputSystem
{
    private static readonly int KeyCount = Enum.GetValues<Key>().Length;
    private static readonly int MouseCount = Enum.GetValues<MouseButton>().Length;

    private readonly Runtime _runtime;
    private readonly ButtonTracker[] _switches = new ButtonTracker[KeyCount + MouseCount + Enum.GetValues<PadButton>().Length];
    private Vector2 _comingMove;
    private Vector2 _comingWheel;

    internal InputSystem(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.Input, BeginFrame);
        runtime.On(FramePhase.StepCallbacks, BeginStep);
    }

    /// <summary>The hardware input source; null when running headless.</summary>
    public IInputDevice? Device { get; set; }

    /// <summary>Pointer position in pixels from the lower left corner.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>How far the mouse moved since the last frame, in pixels, y up; also while it is captured.</summary>
    public Vector2 PointerDelta { get; private set; }

    /// <summary>Wheel notches scrolled this frame.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Hides the pointer and locks it to the window, for mouse look.</summary>
    public bool CapturesPointer { get; set; }

    /// <summary>Whether a gamepad is connected.</summary>
    public bool HasGamepad { get; set; }

    /// <summary>The left stick: x right, y up, each -1 to 1.</summary>
    public Vector2 LeftStick { get; set; }

    /// <inheritdoc cref="LeftStick"/>
    public Vector2 RightStick { get; set; }

    public bool IsDown(Key key) => _switches[IndexOf(key)].IsDown;

    public bool IsDown(MouseButton button) => _switches[IndexOf(button)].IsDown;

    public bool IsDown(PadButton button) => _switches[IndexOf(button)].IsDown;

    public bool WasPressed(Key key) => Has(IndexOf(key), ButtonTracker.Change.WentDown);

    public bool WasPressed(MouseButton button) => Has(IndexOf(button), ButtonTracker.Change.WentDown);

    public bool WasPressed(PadButton button) => Has(IndexOf(button), ButtonTracker.Change.WentDown);

    public bool WasReleased(Key key) => Has(IndexOf(key), ButtonTracker.Change.WentUp);

    public bool WasReleased(MouseButton button) => Has(IndexOf(button), ButtonTracker.Change.WentUp);

    public bool WasReleased(PadButton button) => Has(IndexOf(button), ButtonTracker.Change.WentUp);

    public void Set(Key key, bool isDown) => _switches[IndexOf(key)].Set(isDown);

    public void Set(MouseButton button, bool isDown) => _switches[IndexOf(button)].Set(isDown);

    public void Set(PadButton button, bool isDown) => _switches[IndexOf(button)].Set(isDown);

    /// <summary>Sets the pointer position and the raw mouse delta, which may be larger.</summary>
    public void MovePointer(Vector2 place, Vector2 move)
    {
        Pointer = place;
        _comingMove += move;
    }

    public void ScrollWheel(Vector2 notches) => _comingWheel += notches;

    /// <summary>Releases all keys and buttons, for example when the window loses focus.</summary>
    public void ReleaseAll()
    {
        for (var i = 0; i < _switches.Length; i++)
        {
            _switches[i].Set(false);
        }

        LeftStick = RightStick = default;
    }

    private static int IndexOf(Key key) => (int)key;

    private static int IndexOf(MouseButton button) => KeyCount + (int)button;

    private static int IndexOf(PadButton button) => KeyCount + MouseCount + (int)button;

    private bool Has(int place, ButtonTracker.Change change) =>
        _switches[place].Has(change, _runtime.Phase is >= FramePhase.StepCallbacks and <= FramePhase.StepContacts);

    private void BeginFrame()
    {
        Device?.Read(this);
        var isPaused = _runtime.Clock.TimeScale == 0f;
        for (var i = 0; i < _switches.Length; i++)
        {
            _switches[i].BeginFrame(isPaused);
        }

        (PointerDelta, _comingMove) = (_comingMove, default);
        (Wheel, _comingWheel) = (_comingWheel, default);
    }

    private void BeginStep()
    {
        for (var i = 0; i < _switches.Length; i++)
        {
            _switches[i].BeginStep();
        }
    }
}
