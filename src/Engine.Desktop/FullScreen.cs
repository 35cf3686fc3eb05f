using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Fills the display and returns to the window. The display's own mode never changes, so a game that crashes leaves nothing behind.
/// </summary>
internal sealed unsafe partial class FullScreen
{
    private const string States = "_NET_WM_STATE";
    private const string State = "_NET_WM_STATE_FULLSCREEN";
    private const uint Add = 1;
    private const uint Invert = 2;

    private Rectangle _window;

    /// <summary>Some desktops have already done it for a new window that is as large as the display.</summary>
    public void Enter() => Change(Add);

    /// <summary>Returns whether the window fills the display from now on.</summary>
    public bool Toggle() => Change(Invert);

    private bool Change(nuint action)
    {
        var window = new Rectangle(Raylib.GetWindowPosition(), Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var isOn = Request(action);
        if (isOn)
        {
            _window = window;
        }
        else
        {
            KeepInSight();
        }

        return isOn;
    }

    /// <summary>The window returns to where it was, but that display may be gone.</summary>
    private void KeepInSight()
    {
        var center = _window.Position + _window.Size / 2f;
        for (var i = 0; i < Raylib.GetMonitorCount(); i++)
        {
            if (Raylib.CheckCollisionPointRec(center, FindDisplay(i)))
            {
                return;
            }
        }

        var display = FindDisplay(Raylib.GetCurrentMonitor());
        var corner = display.Position + Vector2.Max((display.Size - _window.Size) / 2f, default);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static Rectangle FindDisplay(int index) =>
        new(Raylib.GetMonitorPosition(index), Raylib.GetMonitorWidth(index), Raylib.GetMonitorHeight(index));

    private static bool Request(nuint action)
    {
        // An X11 desktop may tile a window that is merely as large as the display, or never let it shrink again, so it is asked instead. The
        // library would ask it, too, but also switch the display to its highest refresh rate.
        if (!Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) && X11Display.Current is not 0 and var display
            && FindWindow(display) is not 0 and var window)
        {
            return AskDesktop(display, window, action);
        }

        Raylib.ToggleBorderlessWindowed();
        // The library would keep it above all other windows, even above the one that the player changes to.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        return Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
    }

    /// <summary>Returns zero where no window manager would listen.</summary>
    private static nuint FindWindow(IntPtr display)
    {
        var root = X11Display.DefaultRootWindow(display);
        if (!Read(display, root, "_NET_SUPPORTED").Contains(FindAtom(display, State)))
        {
            return 0;
        }

        // A new window is listed a moment after it has appeared.
        for (var attempt = 0; attempt < 50; attempt++)
        {
            if (Array.Find(Read(display, root, "_NET_CLIENT_LIST"), X11Display.Owns) is not 0 and var window)
            {
                return window;
            }

            Thread.Sleep(10);
        }

        return 0;
    }

    private static bool AskDesktop(IntPtr display, nuint window, nuint action)
    {
        const int clientMessage = 33;
        const int format = 32;
        const int fromApplication = 1;
        const nint toWindowManager = 0x18_0000;
        var message = stackalloc nuint[24];
        message[0] = clientMessage;
        message[4] = window;
        message[5] = FindAtom(display, States);
        message[6] = format;
        message[7] = action;
        message[8] = FindAtom(display, State);
        message[10] = fromApplication;
        var wasOn = Read(display, window, States).Contains(message[8]);
        _ = SendEvent(display, X11Display.DefaultRootWindow(display), 0, toWindowManager, message);
        _ = X11Display.Flush(display);
        return action == Add || !wasOn;
    }

    /// <summary>Returns a list that the window manager keeps.</summary>
    private static nuint[] Read(IntPtr display, nuint window, string name)
    {
        const nint longest = 4096;
        _ = GetProperty(display, window, FindAtom(display, name), 0, longest, 0, 0, out _, out _, out var count, out _, out var items);
        var list = new ReadOnlySpan<nuint>(items, (int)count).ToArray();
        _ = Free(items);
        return list;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XInternAtom", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nuint FindAtom(IntPtr display, string name, int isOnlyExisting = 0);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetWindowProperty")]
    private static partial int GetProperty(
        IntPtr display, nuint window, nuint name, nint first, nint longest, int deletes, nuint type, out nuint actualType, out int format,
        out nuint count, out nuint rest, out nuint* items);

    [LibraryImport("libX11.so.6", EntryPoint = "XSendEvent")]
    private static partial int SendEvent(IntPtr display, nuint window, int propagates, nint mask, nuint* message);

    [LibraryImport("libX11.so.6", EntryPoint = "XFree")]
    private static partial int Free(nuint* data);
}
