using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Skyline.Play.Tests;

/// <summary>Gives the tests a screen: the computer's own, or a virtual one that lasts as long as they do.</summary>
public sealed partial class VirtualScreen : IDisposable
{
    private readonly Process? _server;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
        {
            return;
        }

        try
        {
            _server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x720x24 -nolisten tcp -noreset")
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            });
        }
        catch (System.ComponentModel.Win32Exception)
        {
            return;
        }

        // The graphics library reads the native environment, which .NET's own setter doesn't change.
        SetVariable("DISPLAY", Name = $":{_server!.StandardOutput.ReadLine()}", 1);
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
        var display = CurrentDisplay();
        // The graphics library doesn't tell the window's X11 handle, but a new window has the focus.
        _ = GetInputFocus(display, out var window, out _);
        Span<long> message = stackalloc long[24];
        foreach (var kind in (ReadOnlySpan<int>)[press, release])
        {
            message[0] = kind;
            message[4] = window;
            message[10] = 1L << 32;
            Assert.NotEqual(0, SendEvent(display, window, 0, 0, message));
        }

        _ = Sync(display, 0);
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

    public void Dispose()
    {
        _server?.Kill();
        _server?.Dispose();
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial IntPtr CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XGetInputFocus")]
    private static partial int GetInputFocus(IntPtr display, out long window, out int revertsTo);

    [LibraryImport("libX11.so.6", EntryPoint = "XSendEvent")]
    private static partial int SendEvent(IntPtr display, long window, int propagates, long mask, Span<long> message);

    [LibraryImport("libX11.so.6", EntryPoint = "XSync")]
    private static partial int Sync(IntPtr display, int discards);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeButtonEvent")]
    private static partial int FakeButton(IntPtr display, uint button, int isDown, nuint delay);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeMotionEvent")]
    private static partial int FakePosition(IntPtr display, int screen, int x, int y, nuint delay);

    [LibraryImport("libXtst.so.6", EntryPoint = "XTestFakeRelativeMotionEvent")]
    private static partial int FakeStep(IntPtr display, int x, int y, nuint delay);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrites);
}
