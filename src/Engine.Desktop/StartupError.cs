using System.Runtime.InteropServices;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Desktop;

/// <summary>Tells the player why no window opens.</summary>
public static partial class StartupError
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Writes to the terminal, and on Windows, where there may be none, also into a message box.</summary>
    public static void Show(string reason)
    {
        Log.Record(LogLevel.Error, reason);
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows() && !HasTerminal())
        {
            _ = ShowMessage(IntPtr.Zero, reason, new WindowSettings().Title, ErrorIcon);
        }
    }

    /// <summary>A console that this process has to itself was opened for it, and closes with it.</summary>
    private static bool HasTerminal() => ListConsoleProcesses(new uint[2], 2) > 1;

    [LibraryImport("kernel32", EntryPoint = "GetConsoleProcessList")]
    private static partial uint ListConsoleProcesses([Out] uint[] processes, uint count);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(IntPtr owner, string text, string caption, uint type);
}
