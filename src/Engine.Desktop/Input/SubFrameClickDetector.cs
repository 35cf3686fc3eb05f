using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Input;

/// <summary>
/// Detects a mouse button pressed and released between two frames, such as a touchpad tap. Raylib loses those, so the OS event queue is
/// inspected just before Raylib drains it.
/// </summary>
internal sealed unsafe partial class SubFrameClickDetector
{
    private const string CoreGraphics = "/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics";

    /// <summary>Each platform's event code for a button press.</summary>
    private static readonly (MouseButton Button, uint X11, uint Windows, uint Mac)[] Presses =
        [(MouseButton.Left, 1, 0x201, 1), (MouseButton.Right, 3, 0x204, 3), (MouseButton.Middle, 2, 0x207, 25)];

    private readonly IntPtr _display = X11Display.Current;
    private readonly uint[] _counts = new uint[Presses.Length];
    private int _pressed;

    /// <summary>Inspects pending events without removing them.</summary>
    public void Peek()
    {
        _pressed = 0;
        for (var i = 0; i < Presses.Length; i++)
        {
            var isPressed = OperatingSystem.IsWindows() ? WaitsOnWindows(Presses[i].Windows)
                : OperatingSystem.IsMacOS() ? WasCountedOnMac(Presses[i].Mac, ref _counts[i])
                : WaitsOnX11(Presses[i].X11);
            _pressed |= isPressed ? 1 << (int)Presses[i].Button : 0;
        }
    }

    public bool WasPressed(MouseButton button) => (_pressed & 1 << (int)button) != 0;

    private static bool WaitsOnWindows(uint press)
    {
        const uint leaveInQueue = 0;
        var message = stackalloc long[8];
        return PeekMessage(message, IntPtr.Zero, press, press, leaveInQueue) != 0;
    }

    /// <summary>The count is desktop-wide, so it only applies while the pointer is captured.</summary>
    private static bool WasCountedOnMac(uint press, ref uint count)
    {
        const int session = 0;
        var before = count;
        count = CountEvents(session, press);
        return count != before && Raylib.IsCursorHidden() && Raylib.IsWindowFocused();
    }

    private bool WaitsOnX11(uint button)
    {
        if (_display == IntPtr.Zero)
        {
            return false;
        }

        X11Display.PeekEvents(_display, &MatchPress, &button);
        return button == 0;
    }

    /// <summary>X11 event predicate: clears the button number on a matching press, and never consumes an event.</summary>
    [UnmanagedCallersOnly]
    private static int MatchPress(IntPtr display, uint* waiting, void* button)
    {
        const int buttonPress = 4;
        const int buttonField = 21;
        if (waiting[0] == buttonPress && waiting[buttonField] == *(uint*)button)
        {
            *(uint*)button = 0;
        }

        return 0;
    }

    [LibraryImport("user32", EntryPoint = "PeekMessageW")]
    private static partial int PeekMessage(long* message, IntPtr window, uint first, uint last, uint removal);

    [LibraryImport(CoreGraphics, EntryPoint = "CGEventSourceCounterForEventType")]
    private static partial uint CountEvents(int source, uint type);
}
