using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Skyline.Benchmarks.Frames;

/// <summary>The time that the current thread has worked, so that other programs don't count; elsewhere than on Linux, real time.</summary>
internal static partial class ThreadClock
{
    private const int ThreadTime = 3;

    private struct TimeSpec
    {
        public long Seconds;
        public long Nanoseconds;
    }

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux())
            {
                return Stopwatch.GetTimestamp() * 1000d / Stopwatch.Frequency;
            }

            _ = GetTime(ThreadTime, out var time);
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out TimeSpec time);
}
