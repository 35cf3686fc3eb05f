using System.Diagnostics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;

/// <summary>Measures what frames cost in time and memory, from one frame on.</summary>
internal sealed class FrameMeter
{
    private readonly Runtime _runtime;
    private readonly int _firstFrame;
    private readonly List<(double Milliseconds, long Garbage)> _frames = new(10_000);
    private double _lastTime;
    private long _lastAllocated;
    private TimeSpan _firstProcessorTime;

    public FrameMeter(Runtime runtime, int firstFrame)
    {
        _runtime = runtime;
        _firstFrame = firstFrame;
        runtime.On(FramePhase.Input, Count);
    }

    public void Report()
    {
        if (_frames.Count == 0)
        {
            Log.Warning($"Nothing was measured: the game ended before frame {_firstFrame + 1}.");
            return;
        }

        var processorTime = (Environment.CpuUsage.TotalTime - _firstProcessorTime).TotalMilliseconds / _frames.Count;
        var times = _frames.Select(static f => f.Milliseconds).Order().ToArray();
        using var process = Process.GetCurrentProcess();
        Log.Print($"{times.Length} frames: half took up to {Share(0.5):F1} ms, 99 of 100 up to {Share(0.99):F1} ms, "
            + $"the longest {times[^1]:F1} ms; all cores together worked {processorTime:F0} ms a frame");
        Log.Print($"{_frames.Count(static f => f.Garbage > 0)} frames made garbage, {_frames.Sum(static f => f.Garbage) / 1024} kB in all; "
            + $"at most {process.PeakWorkingSet64 >> 20} MB of memory");

        double Share(double share) => times[(int)(times.Length * share)];
    }

    private void Count()
    {
        if (_runtime.Clock.Frame == _firstFrame)
        {
            _firstProcessorTime = Environment.CpuUsage.TotalTime;
        }

        var (now, allocated) = (_runtime.Clock.SourceTime, GC.GetAllocatedBytesForCurrentThread());
        if (_runtime.Clock.Frame > _firstFrame)
        {
            _frames.Add(((now - _lastTime) * 1000d, allocated - _lastAllocated));
        }

        _lastTime = now;
        _lastAllocated = GC.GetAllocatedBytesForCurrentThread();
    }
}
