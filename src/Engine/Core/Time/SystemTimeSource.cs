/*
 * Reads the operating system's time; Elapsed uses the monotonic Stopwatch, so setting the system
 * clock doesn't affect it.
 */
using System.Diagnostics;

namespace Skyline.Engine.Core.Time;

/// <summary>The system clock.</summary>
public sealed class SystemTimeSource : ITimeSource
{
    private readonly long _start = Stopwatch.GetTimestamp();

    public TimeSpan Elapsed => Stopwatch.GetElapsedTime(_start);

    public DateTime UtcNow => DateTime.UtcNow;

    public DateTime LocalNow => DateTime.Now;

    /// <summary>
    /// Time passes by itself here, so the frame's length is ignored.
    /// </summary>
    public void BeginFrame(float seconds)
    {
    }
}
