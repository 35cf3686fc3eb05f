using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Input;
using MouseButton = Skyline.Engine.Input.MouseButton;

namespace Skyline.Engine.Desktop.Input;

/// <summary>Reads the keyboard, mouse and first gamepad. Reports only changes, so an input script can run alongside it.</summary>
internal sealed class InputDevice : IInputDevice
{
    private const int Pad = 0;

    private static readonly (Key Key, KeyboardKey Code)[] Keys =
    [
        .. Enum.GetValues<Key>().Select(static k => (k, Enum.Parse<KeyboardKey>(k.ToString()))),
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
    private Vector2 _pointer = new(float.NaN);
    private bool _isCaptured;
    private bool _hadSticks;

    public void Read(InputSystem input)
    {
        _clicks.Peek();
        Raylib.PollInputEvents();
        Capture(input.CapturesPointer);
        ReadKeys(input);
        ReadMouse(input);
        ReadPad(input);
    }

    private void Capture(bool isWanted)
    {
        if (_isCaptured == isWanted)
        {
            return;
        }

        _isCaptured = isWanted;
        if (isWanted)
        {
            Raylib.DisableCursor();
        }
        else
        {
            Raylib.EnableCursor();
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
            if (Follow(ref _keys[i], Raylib.IsKeyDown(Keys[i].Code)))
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

        var scale = Raylib.GetWindowScaleDPI();
        var place = Raylib.GetMousePosition() * scale;
        place.Y = Raylib.GetRenderHeight() - place.Y;
        // Resizing moves the window under the mouse, which must not count as mouse movement.
        var move = Raylib.IsWindowResized() ? default : Raylib.GetMouseDelta() * scale * new Vector2(1f, -1f);
        if (place != _pointer || move != Vector2.Zero)
        {
            _pointer = place;
            input.MovePointer(place, move);
        }

        input.ScrollWheel(Raylib.GetMouseWheelMoveV());
    }

    private void ReadPad(InputSystem input)
    {
        input.HasGamepad = Raylib.IsGamepadAvailable(Pad);
        for (var i = 0; i < PadButtons.Length; i++)
        {
            if (Follow(ref _pad[i], input.HasGamepad && Raylib.IsGamepadButtonDown(Pad, PadButtons[i].Code)))
            {
                input.Set(PadButtons[i].Button, _pad[i]);
            }
        }

        if (input.HasGamepad || _hadSticks)
        {
            _hadSticks = input.HasGamepad;
            input.LeftStick = Stick(GamepadAxis.LeftX, GamepadAxis.LeftY);
            input.RightStick = Stick(GamepadAxis.RightX, GamepadAxis.RightY);
        }
    }

    /// <summary>Applies a radial dead zone: a stick never rests exactly at the centre.</summary>
    private Vector2 Stick(GamepadAxis x, GamepadAxis y)
    {
        const float dead = 0.15f;
        if (!_hadSticks)
        {
            return default;
        }

        var way = new Vector2(Raylib.GetGamepadAxisMovement(Pad, x), -Raylib.GetGamepadAxisMovement(Pad, y));
        var length = way.Length();
        return length <= dead ? default : way / length * Math.Min((length - dead) / (1f - dead), 1f);
    }

    private static int IndexOf(KeyboardKey code) => Array.FindIndex(Keys, k => k.Code == code);

    private static bool Follow(ref bool known, bool now)
    {
        var isChanged = known != now;
        known = now;
        return isChanged;
    }
}
