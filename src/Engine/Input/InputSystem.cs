using System.Numerics;
using Skyline.Engine.Core;

namespace Skyline.Engine.Input;

/// <summary>
/// Keyboard, mouse and gamepad state. A press or release is visible for exactly one frame, and in the first physics step after it. Scripts
/// use the same setters as the real device.
/// </summary>
public sealed class InputSystem
{
    /// <summary>A bumped desk moves it less.</summary>
    internal const float DeliberateMousePixels = 6f;

    // A drifting stick must not switch the button prompts.
    private const float DeliberateStickTilt = 0.3f;

    private static readonly int KeyCount = Enum.GetValues<Key>().Length;
    private static readonly int MouseCount = Enum.GetValues<MouseButton>().Length;

    private readonly Runtime _runtime;
    private readonly ButtonTracker[] _buttons = new ButtonTracker[KeyCount + MouseCount + Enum.GetValues<PadButton>().Length];
    private Vector2 _pendingDelta;
    private Vector2 _pendingWheel;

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

    /// <summary>How far the mouse moved since the last frame, in pixels of an unscaled display, y up; also while it is captured.</summary>
    public Vector2 PointerDelta { get; private set; }

    /// <summary>Wheel notches scrolled this frame.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Hides the pointer and locks it to the window, for mouse look.</summary>
    public bool CapturesPointer { get; set; }

    /// <summary>The device that the player used last, and before that the one that is probably used first.</summary>
    public InputDeviceKind LastDevice { get; set; }

    /// <summary>The left stick: x right, y up, each -1 to 1.</summary>
    public Vector2 LeftStick { get; set; }

    /// <inheritdoc cref="LeftStick"/>
    public Vector2 RightStick { get; set; }

    /// <summary>
    /// What the player's keyboard has printed on the keys <see cref="Key.A"/> to <see cref="Key.Z"/>: a French one has A where a US one has Q. A
    /// null character stands for one that isn't known.
    /// </summary>
    public string KeyLabels { get; set; } = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>Whether any key, button or stick is held, but for Control and Alt, which do nothing alone.</summary>
    public bool IsAnythingHeld
    {
        get
        {
            var isHeld = IsStickHeld;
            for (var i = 0; i < _buttons.Length && !isHeld; i++)
            {
                isHeld = _buttons[i].IsDown && (Key)i is < Key.LeftControl or > Key.RightAlt;
            }

            return isHeld;
        }
    }

    private bool IsStickHeld => Math.Max(LeftStick.Length(), RightStick.Length()) > DeliberateStickTilt;

    public bool IsDown(Key key) => _buttons[IndexOf(key)].IsDown;

    public bool IsDown(MouseButton button) => _buttons[IndexOf(button)].IsDown;

    public bool IsDown(PadButton button) => _buttons[IndexOf(button)].IsDown;

    public bool WasPressed(Key key) => Has(IndexOf(key), ButtonTracker.Change.WentDown);

    public bool WasPressed(MouseButton button) => Has(IndexOf(button), ButtonTracker.Change.WentDown);

    public bool WasPressed(PadButton button) => Has(IndexOf(button), ButtonTracker.Change.WentDown);

    public bool WasReleased(Key key) => Has(IndexOf(key), ButtonTracker.Change.WentUp);

    public bool WasReleased(MouseButton button) => Has(IndexOf(button), ButtonTracker.Change.WentUp);

    public bool WasReleased(PadButton button) => Has(IndexOf(button), ButtonTracker.Change.WentUp);

    /// <summary>Hides the current press, and its release, from all later readers.</summary>
    public void Consume(Key key) => _buttons[IndexOf(key)].Consume();

    /// <inheritdoc cref="Consume(Key)"/>
    public void Consume(MouseButton button) => _buttons[IndexOf(button)].Consume();

    /// <inheritdoc cref="Consume(Key)"/>
    public void Consume(PadButton button) => _buttons[IndexOf(button)].Consume();

    public void Set(Key key, bool isDown) => Set(IndexOf(key), isDown, InputDeviceKind.KeyboardAndMouse);

    public void Set(MouseButton button, bool isDown) => Set(IndexOf(button), isDown, InputDeviceKind.KeyboardAndMouse);

    public void Set(PadButton button, bool isDown) => Set(IndexOf(button), isDown, InputDeviceKind.Gamepad);

    /// <summary>Sets the pointer position and the raw mouse delta, which may be larger.</summary>
    public void MovePointer(Vector2 position, Vector2 delta)
    {
        Pointer = position;
        _pendingDelta += delta;
    }

    public void ScrollWheel(Vector2 notches) => _pendingWheel += notches;

    /// <summary>Releases all keys and buttons, for example when the window loses focus.</summary>
    public void ReleaseAll()
    {
        for (var i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].Set(false);
        }

        LeftStick = RightStick = default;
    }

    private static int IndexOf(Key key) => (int)key;

    private static int IndexOf(MouseButton button) => KeyCount + (int)button;

    private static int IndexOf(PadButton button) => KeyCount + MouseCount + (int)button;

    private void Set(int index, bool isDown, InputDeviceKind device)
    {
        _buttons[index].Set(isDown);
        LastDevice = isDown ? device : LastDevice;
    }

    private bool Has(int index, ButtonTracker.Change change) =>
        _buttons[index].Has(change, _runtime.Phase is >= FramePhase.StepCallbacks and <= FramePhase.StepContacts);

    private void BeginFrame()
    {
        Device?.Read(this);
        var isPaused = _runtime.Clock.TimeScale == 0f;
        for (var i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].BeginFrame(isPaused);
        }

        (PointerDelta, _pendingDelta) = (_pendingDelta, default);
        (Wheel, _pendingWheel) = (_pendingWheel, default);
        if (IsStickHeld)
        {
            LastDevice = InputDeviceKind.Gamepad;
        }
        else if (PointerDelta.Length() > DeliberateMousePixels)
        {
            LastDevice = InputDeviceKind.KeyboardAndMouse;
        }
    }

    private void BeginStep()
    {
        for (var i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].BeginStep();
        }
    }
}
