using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Ui;

namespace Skyline.Engine.Input;

/// <summary>Routes pointer, keyboard and gamepad input to the UI.</summary>
internal sealed class UiInputRouter
{
    private const int Mouse = 0;
    private const double FirstRepeat = 0.4;
    private const double NextRepeat = 0.12;
    private const float StickReach = 0.6f;

    private static readonly (Key Key, PadButton Button, Vector2 Direction)[] Directions =
    [
        (Key.Up, PadButton.DirectionUp, Vector2.UnitY), (Key.Down, PadButton.DirectionDown, -Vector2.UnitY),
        (Key.Left, PadButton.DirectionLeft, -Vector2.UnitX), (Key.Right, PadButton.DirectionRight, Vector2.UnitX),
    ];

    private readonly Runtime _runtime;
    private readonly InputSystem _input;
    private readonly UiSystem _windows;
    private readonly Clock _clock;
    private (Vector2 Position, bool IsDown) _pointer;
    private double _nextMove;
    private Vector2 _lastStick;

    public UiInputRouter(Runtime runtime)
    {
        _runtime = runtime;
        _input = runtime.Input;
        _windows = runtime.Ui;
        _clock = runtime.Clock;
        runtime.On(FramePhase.Input, Read);
    }

    private static bool IsPushed(Vector2 stick, Vector2 direction) => Vector2.Dot(stick, direction) > StickReach;

    private void Read()
    {
        _windows.SetFocusIdle(_input.CapturesPointer);

        // During play the mouse rotates the camera and the same keys move the hero.
        if (_input.CapturesPointer || _runtime.DebugPanel is { IsVisible: true })
        {
            _windows.RemovePointer(Mouse);
            _windows.CancelSubmit();
            _pointer = default;

            // A direction that is still held when a window opens was meant for the hero.
            _lastStick = _input.LeftStick;
            _nextMove = double.PositiveInfinity;
            return;
        }

        ReadMouse();
        foreach (var (key, button, direction) in Directions)
        {
            var isPushed = IsPushed(_input.LeftStick, direction);
            var wentDown = _input.WasPressed(key) || _input.WasPressed(button) || (isPushed && !IsPushed(_lastStick, direction));
            MoveFocus(wentDown, _input.IsDown(key) || _input.IsDown(button) || isPushed, direction);
        }

        _lastStick = _input.LeftStick;

        if (_input.WasPressed(Key.Enter) || _input.WasPressed(Key.Space) || _input.WasPressed(PadButton.South))
        {
            _windows.Submit(isDown: true);
        }

        if (_input.WasReleased(Key.Enter) || _input.WasReleased(Key.Space) || _input.WasReleased(PadButton.South))
        {
            _windows.Submit(isDown: false);
        }

        if (_input.WasPressed(Key.Escape) || _input.WasPressed(PadButton.East))
        {
            _windows.Cancel();
        }
    }

    private void ReadMouse()
    {
        // Sent only on change: a script may be driving other pointers.
        var pointer = (Position: _input.Pointer, IsDown: _input.IsDown(MouseButton.Left));
        var isTap = !pointer.IsDown && _input.WasPressed(MouseButton.Left);
        if (isTap)
        {
            _windows.SetPointer(Mouse, pointer.Position, isDown: true);
        }

        // Measured from where it rested, so that a slow move counts as well.
        var isNudge = _windows.IsFocusShown && pointer.IsDown == _pointer.IsDown
            && Vector2.Distance(pointer.Position, _pointer.Position) < InputSystem.DeliberateMousePixels;
        if (isTap || (pointer != _pointer && !isNudge))
        {
            _pointer = pointer;
            _windows.SetPointer(Mouse, pointer.Position, pointer.IsDown);
        }

        if (_input.Wheel != Vector2.Zero)
        {
            _windows.Scroll(Mouse, _input.Wheel);
        }
    }

    /// <summary>A held direction auto-repeats, for navigating long lists.</summary>
    private void MoveFocus(bool wentDown, bool isDown, Vector2 direction)
    {
        var now = _clock.UnscaledTime;
        if (wentDown || (isDown && now >= _nextMove))
        {
            _nextMove = now + (wentDown ? FirstRepeat : NextRepeat);
            _windows.MoveFocus(direction);
        }
    }
}
