using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Windows;

namespace Skyline.Engine.Desktop;

/// <summary>Hands mouse, keys and gamepad to the game's windows.</summary>
internal static class WindowInput
{
    private const int Mouse = 0;
    private const int Pad = 0;

    private static readonly (KeyboardKey Key, GamepadButton Button, Vector2 Way)[] Directions =
    [
        (KeyboardKey.Up, GamepadButton.LeftFaceUp, Vector2.UnitY), (KeyboardKey.Down, GamepadButton.LeftFaceDown, -Vector2.UnitY),
        (KeyboardKey.Left, GamepadButton.LeftFaceLeft, -Vector2.UnitX), (KeyboardKey.Right, GamepadButton.LeftFaceRight, Vector2.UnitX),
    ];

    public static void Read(WindowSystem windows)
    {
        var place = Raylib.GetMousePosition() * Raylib.GetWindowScaleDPI();
        windows.SetPointer(Mouse, place with { Y = windows.ScreenSize.Y - place.Y }, Raylib.IsMouseButtonDown(MouseButton.Left));
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
        {
            windows.Scroll(Mouse, wheel);
        }

        foreach (var (key, button, way) in Directions)
        {
            if (Raylib.IsKeyPressed(key) || Raylib.IsKeyPressedRepeat(key) || Raylib.IsGamepadButtonPressed(Pad, button))
            {
                windows.MoveFocus(way);
            }
        }

        if (Raylib.IsKeyPressed(KeyboardKey.Enter) || Raylib.IsGamepadButtonPressed(Pad, GamepadButton.RightFaceDown))
        {
            windows.Submit(isDown: true);
        }

        if (Raylib.IsKeyReleased(KeyboardKey.Enter) || Raylib.IsGamepadButtonReleased(Pad, GamepadButton.RightFaceDown))
        {
            windows.Submit(isDown: false);
        }

        if (Raylib.IsKeyPressed(KeyboardKey.Escape) || Raylib.IsGamepadButtonPressed(Pad, GamepadButton.RightFaceRight))
        {
            windows.Cancel();
        }
    }
}
