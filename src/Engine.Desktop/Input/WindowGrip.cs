using Raylib_cs;

namespace Skyline.Engine.Desktop.Input;

/// <summary>
/// Tells whether the player holds the window by its title bar or frame. Only X11 has to be asked: elsewhere no frame runs meanwhile.
/// </summary>
internal sealed class WindowGrip
{
    private const uint AnyButton = 0x700;

    private readonly IntPtr _display = X11Display.Current;

    /// <summary>The window manager keeps such a press to itself, so it is one that the window hasn't heard of.</summary>
    public bool IsHeld()
    {
        if (_display == IntPtr.Zero || Raylib.IsMouseButtonDown(MouseButton.Left) || Raylib.IsMouseButtonDown(MouseButton.Right)
            || Raylib.IsMouseButtonDown(MouseButton.Middle))
        {
            return false;
        }

        _ = X11Display.FindPointer(_display, out var buttons);
        return (buttons & AnyButton) != 0;
    }
}
