using System.Numerics;
using Skyline.Engine.Running;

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
    private readonly Switch[] _switches = new Switch[KeyCount + MouseCount + Enum.GetValues<PadButton>().Length];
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
    public Vector2 PointerMove { get; private set; }

    /// <summary>Wheel notches scrolled this frame.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Hides the pointer and locks it to the window, for mouse look.</summary>
    public bool CapturesPointer { get; set; }

    /// <summary>Whether a gamepad is connected.</summary>
    public bool HasPad { get; set; }

    /// <summary>The left stick: x right, y up, each -1 to 1.</summary>
    public Vector2 LeftStick { get; set; }

    /// <inheritdoc cref="LeftStick"/>
    public Vector2 RightStick { get; set; }

    public bool IsDown(Key key) => _switches[Place(key)].IsDown;

    public bool IsDown(MouseButton button) => _switches[Place(button)].IsDown;

    public bool IsDown(PadButton button) => _switches[Place(button)].IsDown;

    public bool WentDown(Key key) => Has(Place(key), Switch.Change.WentDown);

    public bool WentDown(MouseButton button) => Has(Place(button), Switch.Change.WentDown);

    public bool WentDown(PadButton button) => Has(Place(button), Switch.Change.WentDown);

    public bool WentUp(Key key) => Has(Place(key), Switch.Change.WentUp);

    public bool WentUp(MouseButton button) => Has(Place(button), Switch.Change.WentUp);

    public bool WentUp(PadButton button) => Has(Place(button), Switch.Change.WentUp);

    public void Set(Key key, bool isDown) => _switches[Place(key)].Set(isDown);

    public void Set(MouseButton button, bool isDown) => _switches[Place(button)].Set(isDown);

    public void Set(PadButton button, bool isDown) => _switches[Place(button)].Set(isDown);

    /// <summary>Sets the pointer position and the raw mouse delta, which may be larger.</summary>
    public void MovePointer(Vector2 place, Vector2 move)
    {
        Pointer = place;
        _comingMove += move;
    }

    public void TurnWheel(Vector2 notches) => _comingWheel += notches;

    /// <summary>Releases all keys and buttons, for example when the window loses focus.</summary>
    public void Release()
    {
        for (var i = 0; i < _switches.Length; i++)
        {
            _switches[i].Set(false);
        }

        LeftStick = RightStick = default;
    }

    private static int Place(Key key) => (int)key;

    private static int Place(MouseButton button) => KeyCount + (int)button;

    private static int Place(PadButton button) => KeyCount + MouseCount + (int)button;

    private bool Has(int place, Switch.Change change) =>
        _switches[place].Has(change, _runtime.Phase is >= FramePhase.StepCallbacks and <= FramePhase.StepContacts);

    private void BeginFrame()
    {
        Device?.Read(this);
        var isPaused = _runtime.Clock.TimeScale == 0f;
        for (var i = 0; i < _switches.Length; i++)
        {
            _switches[i].BeginFrame(isPaused);
        }

        (PointerMove, _comingMove) = (_comingMove, default);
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
