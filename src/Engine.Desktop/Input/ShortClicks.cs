using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Input;

/// <summary>
/// Notices a mouse button that went down and up between two frames, as a touchpad's tap does. The drawing library keeps no trace of
/// that, so the system is asked for the presses that wait, right before the library takes them.
/// </summary>
internal sealed unsafe partial class ShortClicks
{
    private const string CoreGraphics = "/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics";

    /// <summary>What each system calls the press of a button.</summary>
    private static readonly (MouseButton Button, uint X11, uint Windows, uint Mac)[] Presses =
        [(MouseButton.Left, 1, 0x201, 1), (MouseButton.Right, 3, 0x204, 3), (MouseButton.Middle, 2, 0x207, 25)];

    private readonly IntPtr _display = OperatingSystem.IsLinux() ? CurrentDisplay() : IntPtr.Zero;
    private readonly uint[] _counts = new uint[Presses.Length];
    private int _pressed;

    /// <summary>Looks at the waiting events and leaves them where they are.</summary>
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

    /// <summary>The count is that of the whole desktop: it is the game's only while the game holds the pointer.</summary>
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

        var taken = stackalloc long[24];
        _ = CheckIfEvent(_display, taken, &CrossOff, &button);
        return button == 0;
    }

    /// <summary>Sees each waiting event, wipes the button's number if it is its press, and takes none.</summary>
    [UnmanagedCallersOnly]
    private static int CrossOff(IntPtr display, uint* waiting, uint* button)
    {
        const int buttonPress = 4;
        const int buttonField = 21;
        if (waiting[0] == buttonPress && waiting[buttonField] == *button)
        {
            *button = 0;
        }

        return 0;
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial IntPtr CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static partial int CheckIfEvent(IntPtr display, long* taken, delegate* unmanaged<IntPtr, uint*, uint*, int> takes, uint* state);

    [LibraryImport("user32", EntryPoint = "PeekMessageW")]
    private static partial int PeekMessage(long* message, IntPtr window, uint first, uint last, uint removal);

    [LibraryImport(CoreGraphics, EntryPoint = "CGEventSourceCounterForEventType")]
    private static partial uint CountEvents(int source, uint type);
}
