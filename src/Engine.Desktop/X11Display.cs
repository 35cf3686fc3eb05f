using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop;

/// <summary>The window's connection to the X server.</summary>
internal static partial class X11Display
{
    /// <summary>Zero on a system without one.</summary>
    public static IntPtr Current => OperatingSystem.IsLinux() ? GetCurrent() : IntPtr.Zero;

    /// <summary>
    /// Keeps the desktop's input method away from the next window. It would make words of the game's keys, and send each release a second
    /// time, which ends a press that has begun since.
    /// </summary>
    public static void RefuseInputMethod()
    {
        if (OperatingSystem.IsLinux())
        {
            // .NET's own setter doesn't change what Xlib reads. Nor does a browser that the game opens get these: .NET hands on what it began with.
            _ = SetVariable("XMODIFIERS", "@im=none", 1);

            // Names keys such as Ğ and É also where the desktop's language isn't installed, and so the locale has no such letters.
            _ = SetVariable("_XKB_CHARSET", "UTF-8", 0);
        }
    }

    /// <summary>Returns where the pointer is on the desktop, also while it is captured.</summary>
    public static Vector2 FindPointer(IntPtr display, out uint buttons)
    {
        _ = QueryPointer(display, DefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out buttons);
        return new Vector2(x, y);
    }

    public static void MovePointer(IntPtr display, Vector2 position)
    {
        _ = WarpPointer(display, 0, DefaultRootWindow(display), 0, 0, 0, 0, (int)position.X, (int)position.Y);
        _ = Flush(display);
    }

    /// <summary>Shows each pending event to a function. It returns 0, and so removes none.</summary>
    public static unsafe void PeekEvents(IntPtr display, delegate* unmanaged<IntPtr, uint*, void*, int> show, void* state)
    {
        var taken = stackalloc long[24];
        _ = CheckIfEvent(display, taken, show, state);
    }

    /// <summary>Tells whether a window is the game's. The library doesn't tell its number, but those of one program begin alike.</summary>
    public static bool Owns(nuint window)
    {
        const int ownBits = 21;
        return window >> ownBits == CurrentDrawable() >> ownBits;
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrites);

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial IntPtr GetCurrent();

    [LibraryImport("libX11.so.6", EntryPoint = "XDefaultRootWindow")]
    public static partial nuint DefaultRootWindow(IntPtr display);

    [LibraryImport("libX11.so.6", EntryPoint = "XQueryPointer")]
    private static partial int QueryPointer(
        IntPtr display, nuint window, out nuint root, out nuint child, out int rootX, out int rootY, out int x, out int y, out uint buttons);

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static unsafe partial int CheckIfEvent(
        IntPtr display, long* taken, delegate* unmanaged<IntPtr, uint*, void*, int> takes, void* state);

    [LibraryImport("libX11.so.6", EntryPoint = "XWarpPointer")]
    private static partial int WarpPointer(
        IntPtr display, nuint from, nuint to, int fromX, int fromY, uint fromWidth, uint fromHeight, int x, int y);

    [LibraryImport("libX11.so.6", EntryPoint = "XFlush")]
    public static partial int Flush(IntPtr display);

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDrawable")]
    private static partial nuint CurrentDrawable();
}
