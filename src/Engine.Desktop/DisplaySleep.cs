using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Keeps the display from dimming and going to sleep, as a player with a gamepad or in a cutscene touches neither mouse nor keyboard.
/// </summary>
internal static unsafe partial class DisplaySleep
{
    private const string Reason = "A game is being played";

    /// <summary>Lasts as long as the process. A system that has no means for it is left as it is.</summary>
    public static void Prevent(string game)
    {
        if (OperatingSystem.IsWindows())
        {
            Try(() => SetThreadExecutionState(0x8000_0002));
        }
        else if (OperatingSystem.IsMacOS())
        {
            Try(HoldAssertion);
        }
        else
        {
            Try(SuspendScreenSaver);

            // The desktop may take its time to answer.
            ThreadPool.QueueUserWorkItem(_ => Try(() => InhibitDesktop(game)));
        }
    }

    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // The library isn't installed.
        }
    }

    private static void HoldAssertion()
    {
        const uint Utf8 = 0x0800_0100;
        const uint On = 255;
        _ = CreateAssertion(CreateText(0, "PreventUserIdleDisplaySleep", Utf8), On, CreateText(0, Reason, Utf8), out _);
    }

    /// <summary>Asks the desktop, which has an idle timer of its own and listens for as long as the connection is open.</summary>
    private static void InhibitDesktop(string game)
    {
        // Without an address the library would start a bus.
        var bus = string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS")) ? 0 : OpenBus(0, 0);
        if (bus == 0)
        {
            return;
        }

        SetExitOnDisconnect(bus, 0);
        const string Name = "org.freedesktop.ScreenSaver";
        var message = CreateCall(Name, "/org/freedesktop/ScreenSaver", Name, "Inhibit");
        var arguments = stackalloc long[16];
        BeginArguments(message, arguments);
        foreach (var text in new[] { game, Reason })
        {
            var bytes = Marshal.StringToCoTaskMemUTF8(text);
            AddArgument(arguments, 's', bytes);
            Marshal.FreeCoTaskMem(bytes);
        }

        Send(bus, message, 0);
        Flush(bus);
    }

    /// <summary>Stops the timer of the X server, which runs again once the connection is closed.</summary>
    private static void SuspendScreenSaver()
    {
        if (OpenDisplay(0) is not 0 and var display)
        {
            SuspendScreenSaver(display, 1);
            _ = X11Display.Flush(display);
        }
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);

    [LibraryImport("/System/Library/Frameworks/IOKit.framework/IOKit", EntryPoint = "IOPMAssertionCreateWithName")]
    private static partial int CreateAssertion(IntPtr type, uint level, IntPtr name, out uint id);

    [LibraryImport(
        "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation", EntryPoint = "CFStringCreateWithCString",
        StringMarshalling = StringMarshalling.Utf8)]
    private static partial IntPtr CreateText(IntPtr allocator, string text, uint encoding);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_bus_get_private")]
    private static partial IntPtr OpenBus(int type, IntPtr error);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_connection_set_exit_on_disconnect")]
    private static partial void SetExitOnDisconnect(IntPtr bus, uint exits);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_message_new_method_call", StringMarshalling = StringMarshalling.Utf8)]
    private static partial IntPtr CreateCall(string receiver, string path, string type, string method);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_message_iter_init_append")]
    private static partial void BeginArguments(IntPtr message, long* arguments);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_message_iter_append_basic")]
    private static partial uint AddArgument(long* arguments, int type, in IntPtr value);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_connection_send")]
    private static partial uint Send(IntPtr bus, IntPtr message, IntPtr serial);

    [LibraryImport("libdbus-1.so.3", EntryPoint = "dbus_connection_flush")]
    private static partial void Flush(IntPtr bus);

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial IntPtr OpenDisplay(IntPtr name);

    [LibraryImport("libXss.so.1", EntryPoint = "XScreenSaverSuspend")]
    private static partial void SuspendScreenSaver(IntPtr display, int isSuspended);
}
