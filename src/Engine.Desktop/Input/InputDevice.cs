using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Input;
using MouseButton = Skyline.Engine.Input.MouseButton;

namespace Skyline.Engine.Desktop.Input;

/// <summary>Reads the keyboard, mouse and gamepads. Reports only changes, so an input script can run alongside it.</summary>
internal sealed class InputDevice(Clock clock) : IInputDevice
{
    /// <summary>All are read as one: a device that only looks like a gamepad may take the first place.</summary>
    private const int PadCount = 4;

    /// <summary>How far a stick may rest from its centre. A worn left one would make the hero walk, and the keys useless.</summary>
    private const float LeftDeadZone = 0.24f;
    private const float RightDeadZone = 0.15f;

    /// <summary>The numpad has some keys a second time, and players take them for the same.</summary>
    private static readonly (Key Key, KeyboardKey Code, KeyboardKey OnNumpad)[] Keys =
    [
        .. Enum.GetValues<Key>().Select(static k => (k, Enum.Parse<KeyboardKey>(k.ToString()), k switch
        {
            Key.Enter => KeyboardKey.KpEnter,
            >= Key.Zero and <= Key.Nine => KeyboardKey.Kp0 + (k - Key.Zero),
            _ => KeyboardKey.Null,
        })),
    ];

    private static readonly (MouseButton Button, Raylib_cs.MouseButton Code)[] MouseButtons =
    [
        .. Enum.GetValues<MouseButton>().Select(static b => (b, b switch
        {
            MouseButton.Back => Raylib_cs.MouseButton.Side,
            MouseButton.Forward => Raylib_cs.MouseButton.Extra,
            _ => Enum.Parse<Raylib_cs.MouseButton>(b.ToString()),
        })),
    ];

    private static readonly (PadButton Button, GamepadButton Code)[] PadButtons =
    [
        (PadButton.South, GamepadButton.RightFaceDown), (PadButton.East, GamepadButton.RightFaceRight),
        (PadButton.West, GamepadButton.RightFaceLeft), (PadButton.North, GamepadButton.RightFaceUp),
        (PadButton.DirectionUp, GamepadButton.LeftFaceUp), (PadButton.DirectionDown, GamepadButton.LeftFaceDown),
        (PadButton.DirectionLeft, GamepadButton.LeftFaceLeft), (PadButton.DirectionRight, GamepadButton.LeftFaceRight),
        (PadButton.LeftShoulder, GamepadButton.LeftTrigger1), (PadButton.RightShoulder, GamepadButton.RightTrigger1),
        (PadButton.LeftTrigger, GamepadButton.LeftTrigger2), (PadButton.RightTrigger, GamepadButton.RightTrigger2),
        (PadButton.LeftStick, GamepadButton.LeftThumb), (PadButton.RightStick, GamepadButton.RightThumb),
        (PadButton.Select, GamepadButton.MiddleLeft), (PadButton.Start, GamepadButton.MiddleRight),
    ];

    private readonly bool[] _keys = new bool[Keys.Length];
    private readonly bool[] _mouse = new bool[MouseButtons.Length];
    private readonly bool[] _pad = new bool[PadButtons.Length];
    private readonly SubFrameClickDetector _clicks = new();
    private readonly WindowGrip _grip = new();
    private readonly AbsolutePointer _absolute = new();
    private readonly KeyboardLayout _layout = new(clock);
    private Vector2 _pointer = new(float.NaN);
    private Vector2 _reportedMouse = new(float.NaN);
    private Vector2 _mouseOnDesktop;
    private bool _isCaptured;
    private Vector2 _leftStick;
    private Vector2 _rightStick;
    private bool _hasRead;

    public void Read(InputSystem input)
    {
        _clicks.Peek();
        _absolute.Peek();
        Raylib.PollInputEvents();
        if (!_hasRead)
        {
            _hasRead = true;
            input.LastDevice = Raylib.IsGamepadAvailable(0) ? InputDeviceKind.Gamepad : input.LastDevice;
        }

        // A window without focus can't move the cursor, and one that is being moved would follow the cursor off the screen.
        Capture(input.CapturesPointer && Raylib.IsWindowFocused() && (_isCaptured || !_grip.IsHeld()));
        _layout.Read(input);
        ReadKeys(input);
        ReadMouse(input);
        ReadPads(input);
    }

    private void Capture(bool isWanted)
    {
        if (_isCaptured == isWanted && !(isWanted && Raylib.IsWindowResized()))
        {
            return;
        }

        _isCaptured = isWanted;
        // A freed cursor stands in the middle of the window, but X11 reports the place where it was captured. So it is first put there, and
        // again when a resize moves the middle.
        Raylib.EnableCursor();
        if (isWanted)
        {
            Raylib.DisableCursor();
            _absolute.Reset();
        }
    }

    private void ReadKeys(InputSystem input)
    {
        // A tap shorter than a frame shows up only in the key queue.
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            var index = IndexOf((KeyboardKey)code);
            if (index >= 0)
            {
                input.Set(Keys[index].Key, true);
                _keys[index] = true;
            }
        }

        for (var i = 0; i < Keys.Length; i++)
        {
            if (Follow(ref _keys[i], Raylib.IsKeyDown(Keys[i].Code) || Raylib.IsKeyDown(Keys[i].OnNumpad)))
            {
                input.Set(Keys[i].Key, _keys[i]);
            }
        }
    }

    private void ReadMouse(InputSystem input)
    {
        for (var i = 0; i < MouseButtons.Length; i++)
        {
            if (_clicks.WasPressed(MouseButtons[i].Code) && Follow(ref _mouse[i], true))
            {
                input.Set(MouseButtons[i].Button, true);
            }

            if (Follow(ref _mouse[i], Raylib.IsMouseButtonDown(MouseButtons[i].Code)))
            {
                input.Set(MouseButtons[i].Button, _mouse[i]);
            }
        }

        // Only some systems count the mouse and the picture in different units.
        var scale = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight())
            / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var position = FindMouse() * scale;
        position.Y = Raylib.GetRenderHeight() - position.Y;
        // Resizing moves the window under the mouse, which must not count as mouse movement. Movement isn't scaled: it would turn the view
        // farther on a sharper display.
        var movement = _isCaptured ? _absolute.Correct(Raylib.GetMouseDelta()) : Raylib.GetMouseDelta();
        var move = Raylib.IsWindowResized() ? default : movement * new Vector2(1f, -1f);
        if (position != _pointer || move != Vector2.Zero)
        {
            _pointer = position;
            input.MovePointer(position, move);
        }

        input.ScrollWheel(Raylib.GetMouseWheelMoveV());
    }

    /// <summary>Returns where the mouse is in the window. X11 tells that only when it moves, not when F11 moves the window under it.</summary>
    private Vector2 FindMouse()
    {
        var mouse = Raylib.GetMousePosition();
        if (_isCaptured || !Raylib.IsCursorOnScreen())
        {
            _reportedMouse = new(float.NaN);
            return mouse;
        }

        var window = Raylib.GetWindowPosition();
        if (Follow(ref _reportedMouse, mouse))
        {
            _mouseOnDesktop = mouse + window;
        }

        return _mouseOnDesktop - window;
    }

    private void ReadPads(InputSystem input)
    {
        for (var i = 0; i < PadButtons.Length; i++)
        {
            if (Follow(ref _pad[i], IsPadButtonDown(PadButtons[i].Code)))
            {
                input.Set(PadButtons[i].Button, _pad[i]);
            }
        }

        if (Follow(ref _leftStick, ReadSticks(GamepadAxis.LeftX, GamepadAxis.LeftY, LeftDeadZone)))
        {
            input.LeftStick = _leftStick;
        }

        if (Follow(ref _rightStick, ReadSticks(GamepadAxis.RightX, GamepadAxis.RightY, RightDeadZone)))
        {
            input.RightStick = _rightStick;
        }
    }

    private static bool IsPadButtonDown(GamepadButton button)
    {
        var isDown = false;
        for (var pad = 0; pad < PadCount; pad++)
        {
            isDown |= Raylib.IsGamepadButtonDown(pad, button);
        }

        return isDown;
    }

    /// <summary>Applies a radial dead zone: a stick never rests exactly at the centre.</summary>
    private static Vector2 ReadSticks(GamepadAxis x, GamepadAxis y, float deadZone)
    {
        var farthest = Vector2.Zero;
        for (var pad = 0; pad < PadCount; pad++)
        {
            var tilt = new Vector2(Raylib.GetGamepadAxisMovement(pad, x), -Raylib.GetGamepadAxisMovement(pad, y));
            farthest = tilt.LengthSquared() > farthest.LengthSquared() ? tilt : farthest;
        }

        var length = farthest.Length();
        return length <= deadZone ? default : farthest / length * Math.Min((length - deadZone) / (1f - deadZone), 1f);
    }

    private static int IndexOf(KeyboardKey code) => Array.FindIndex(Keys, k => k.Code == code || k.OnNumpad == code);

    private static bool Follow<T>(ref T known, T now) where T : struct, IEquatable<T>
    {
        var isChanged = !known.Equals(now);
        known = now;
        return isChanged;
    }
}
