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

        // The drawing library asks the system itself, which does not hear of changes made through .NET.
        SetVariable("DISPLAY", $":{_server!.StandardOutput.ReadLine()}", 1);
        IsThere = true;
    }

    public bool IsThere { get; } = !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };

    public void Dispose()
    {
        _server?.Kill();
        _server?.Dispose();
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrites);
}
