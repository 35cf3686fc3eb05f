using System.Runtime.InteropServices;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Returns to the system what native code has freed. The C library on Linux keeps most of it, with software rendering up to a tenth of the
/// game's memory.
/// </summary>
internal sealed partial class FreedMemory(Clock clock)
{
    /// <summary>In seconds. Other threads can't allocate meanwhile: a few milliseconds, and more the rarer it is done.</summary>
    private const double Interval = 15d;

    private double _next = Interval;

    /// <summary>Call once a frame.</summary>
    public void Return()
    {
        if (OperatingSystem.IsLinux() && clock.UnscaledTime >= _next)
        {
            _next = clock.UnscaledTime + Interval;
            Task.Run(static () => Trim(0));
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
