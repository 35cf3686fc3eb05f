using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Tells whether the player looks at the window. The graphics library takes a new one for focused, but a desktop may open it behind the one
/// in use.
/// </summary>
internal sealed partial class WindowFocus
{
    private bool _hadFocus;

    public bool IsHeld()
    {
        _hadFocus = _hadFocus || IsInUse() || Raylib.IsMouseButtonDown(MouseButton.Left);
        return _hadFocus && Raylib.IsWindowFocused() && !Raylib.IsWindowMinimized();
    }

    private static unsafe bool IsInUse() =>
        OperatingSystem.IsWindows() ? ForegroundWindow() == (IntPtr)Raylib.GetWindowHandle()
        : X11Display.Current == IntPtr.Zero || IsInUseOnX11();

    private static bool IsInUseOnX11()
    {
        const uint noWindow = 1;
        _ = GetInputFocus(X11Display.Current, out var window, out _);
        return window <= noWindow || X11Display.Owns(window);
    }

    [LibraryImport("user32", EntryPoint = "GetForegroundWindow")]
    private static partial IntPtr ForegroundWindow();

    [LibraryImport("libX11.so.6", EntryPoint = "XGetInputFocus")]
    private static partial int GetInputFocus(IntPtr display, out nuint window, out int revertsTo);
}
