using System.Runtime.InteropServices;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Returns to the system what native code has freed. The C library on Linux keeps most of it, with software rendering up to a tenth of the
/// game's memory.
/// </summary>
internal sealed unsafe class FreedMemory(Clock clock)
{
    /// <summary>Seconds between two looks at the game's memory.</summary>
    private const double Interval = 15d;

    /// <summary>Releasing less isn't worth it: what one frame frees, the next one needs again.</summary>
    private const long LeastGrowth = 16 << 20;

    /// <summary>0 in other systems' libraries.</summary>
    private readonly IntPtr _trim =
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, "malloc_trim", out var trim) ? trim : 0;

    private double _next = Interval;
    private long _size = long.MaxValue - LeastGrowth;

    /// <summary>Call once a frame.</summary>
    public void Return()
    {
        if (_trim != 0 && clock.UnscaledTime >= _next)
        {
            _next = clock.UnscaledTime + Interval;
            _ = Task.Run(ReturnGrowth);
        }
    }

    private void ReturnGrowth()
    {
        var size = Environment.WorkingSet;
        if (size > _size + LeastGrowth)
        {
            ((delegate* unmanaged<nuint, int>)_trim)(0);
            _size = Environment.WorkingSet;
        }
        else
        {
            _size = Math.Min(_size, size);
        }
    }
}
