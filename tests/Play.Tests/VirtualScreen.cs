using System.Diagnostics;
using System.Runtime.InteropServices;
using Skyline.TestSupport;

namespace Skyline.Play.Tests;

/// <summary>Gives the tests a screen: the computer's own, or a virtual one that lasts as long as they do.</summary>
public sealed partial class VirtualScreen : IDisposable
{
    private const string FullScreen = "_NET_WM_STATE_FULLSCREEN";

    private readonly Process? _server;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
        {
            return;
        }

        _server = ChildProcess.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x720x24 -nolisten tcp -noreset".Split(' '))
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        });
        if (_server.StandardOutput.ReadLine() is not { } number)
        {
            return;
        }

        // The graphics library reads the native environment, which .NET's own setter doesn't change.
        SetVariable("DISPLAY", Name = $":{number}", 1);
        IsAvailable = true;
    }

    public bool IsAvailable { get; } = !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };

    /// <summary>What another process needs to find the screen.</summary>
    public string? Name { get; } = Environment.GetEnvironmentVariable("DISPLAY");

    /// <summary>Has the server send the open window a press and a release of the left button, and waits until both have come.</summary>
    public static void Click()
    {
        const int press = 4;
        const int release = 5;
        Send(press, code: 1);
        Send(release, code: 1);
    }

    /// <summary>Has the server send the open window a press or a release of a key.</summary>
    public static void Press(byte key, bool isDown)
    {
        const int press = 2;
        const int release = 3;
        Send(isDown ? press : release, key);
    }

    /// <summary>Gives a key another symbol and returns the former one.</summary>
    public static long ChangeSymbol(byte key, long symbol)
    {
        var former = FindSymbol(CurrentDisplay(), key, 0, 0);
        _ = ChangeKeys(CurrentDisplay(), key, 1, symbol, 1);
        _ = Sync(CurrentDisplay(), 0);
        return former;
    }

    /// <summary>Changes which letters the program's native libraries know, and returns the former locale.</summary>
    public static string ChangeLocale(string name)
    {
        const int characters = 0;
        var former = Marshal.PtrToStringUTF8(SetLocale(characters, null))!;
        Assert.NotEqual(IntPtr.Zero, SetLocale(characters, name));
        return former;
    }

    /// <summary>Presses or releases the left button wherever the cursor is.</summary>
    public static void Hold(bool isDown)
    {
        Assert.NotEqual(0, FakeButton(CurrentDisplay(), 1, isDown ? 1 : 0, 0));
        _ = Sync(CurrentDisplay(), 0);
    }

    /// <summary>Moves the cursor as a remote desktop does, by telling where it is, or as a script does, by a step.</summary>
    public static void Move(int x, int y, bool isStep = false)
    {
        const int currentScreen = -1;
        Assert.NotEqual(0, isStep ? FakeStep(CurrentDisplay(), x, y, 0) : FakePosition(CurrentDisplay(), currentScreen, x, y, 0));
        _ = Sync(CurrentDisplay(), 0);
    }

    /// <summary>Announces a window manager that knows the open window, or that it is gone. Returns false where there is a real one.</summary>
    public static bool PretendDesktop(bool isThere)
    {
        const int atoms = 4;
        const int windows = 33;
        const long toWindowManager = 0x8_0000;
        var (display, root) = (CurrentDisplay(), DefaultRootWindow(CurrentDisplay()));
        if (SelectionOwner(display, FindAtom(display, "WM_S0", 0)) != 0)
        {
            return false;
        }

        var count = isThere ? 1 : 0;
        _ = GetInputFocus(display, out var window, out _);
        _ = ChangeProperty(display, root, FindAtom(display, "_NET_SUPPORTED", 0), atoms, 32, 0, FindAtom(display, FullScreen, 0), count);
        _ = ChangeProperty(display, root, FindAtom(display, "_NET_CLIENT_LIST", 0), windows, 32, 0, window, count);
        _ = SelectInput(display, root, toWindowManager);
        return true;
    }

    /// <summary>Tells whether the window manager has been asked to change the window's full screen since the last frame.</summary>
    public static bool IsFullScreenRequested()
    {
        const int clientMessage = 33;
        var display = CurrentDisplay();
        _ = Sync(display, 0);
        Span<long> message = stackalloc long[24];
        return CheckEvent(display, clientMessage, message) != 0 && message[8] == FindAtom(display, FullScreen, 0);
    }

    public void Dispose() => _server?.Dispose();

    private static void Send(int kind, long code)
    {
        var display = CurrentDisplay();
        // The graphics library doesn't tell the window's X11 handle, but a new window has the focus.
        _ = GetInputFocus(display, out var window, out _);
        Span<long> message = stackalloc long[24];
        message[0] = kind;
        message[4] = window;
        message[10] = code << 32;
        Assert.NotEqual(0, SendEvent(display, window, 0, 0, message));
        _ = Sync(display, 0);
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial IntPtr CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XGetInputFocus")]
    private static partial int GetInputFocus(IntPtr display, out long window, out int revertsTo);

    [LibraryImport("libX11.so.6", EntryPoint = "XSendEvent")]
    private static partial int SendEvent(IntPtr display, long window, int propagates, long mask, Span<long> message);

    [LibraryImport("libX11.so.6", EntryPoint = "XkbKeycodeToKeysym")]
    private static partial long FindSymbol(IntPtr display, uint key, int layout, int level);

    [LibraryImport("libX11.so.6", EntryPoint = "XChangeKeyboardMapping")]
    private static partial int ChangeKeys(IntPtr display, int first, int width, in long symbols, int count);

    [LibraryImport("libX11.so.6", EntryPoint = "XSync")]
    private static partial int Sync(IntPtr display, int discards);

    [LibraryImport("libX11.so.6", EntryPoint = "XDefaultRootWindow")]
    private static partial long DefaultRootWindow(IntPtr display);

    [LibraryImport("libX11.so.6", EntryPoint = "XInternAtom", StringMarshalling = StringMarshalling.Utf8)]
    private static partial long FindAtom(IntPtr display, string name, int isOnlyExisting);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetSelectionOwner")]
    private static partial long SelectionOwner(IntPtr display, long selection);

    [LibraryImport("libX11.so.6", EntryPoint = "XChangeProperty")]
    private static partial int ChangeProperty(
        IntPtr display, long window, long name, long type, int format, int mode, in long value, int count);

    [LibraryImport("libX11.so.6", EntryPoint = "XSelectInput")]
    private static partial int SelectInput(IntPtr display, long window, long mask);

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckTypedEvent")]
    private static partial int CheckEvent(IntPtr display, int kind, Span<long> message);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeButtonEvent")]
    private static partial int FakeButton(IntPtr display, uint button, int isDown, nuint delay);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeMotionEvent")]
    private static partial int FakePosition(IntPtr display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeRelativeMotionEvent")]
    private static partial int FakeStep(IntPtr display, int x, int y, nuint delay);

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial IntPtr SetLocale(int category, string? name);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrites);
}
