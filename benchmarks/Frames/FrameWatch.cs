using System.Diagnostics;
using System.Runtime;
using Skyline.Engine.Core;

namespace Skyline.Benchmarks.Frames;

/// <summary>Times each phase of each frame, and keeps those frames that take too long.</summary>
internal sealed class FrameWatch
{
    private const double TooLong = 8d;

    private readonly Runtime _game;
    private readonly double[] _phases = new double[Enum.GetValues<FramePhase>().Length];
    private readonly List<double> _times = [];
    private readonly List<SlowFrame> _slow = [];
    private double _last;
    private double _excluded;

    /// <summary>Create it once the game runs: a phase's time ends with the last action that was added to it.</summary>
    public FrameWatch(Runtime game)
    {
        _game = game;
        foreach (var phase in Enum.GetValues<FramePhase>())
        {
            game.On(phase, () => End(phase));
        }
    }

    public IReadOnlyList<SlowFrame> Slow => _slow;

    /// <summary>Runs one frame; true if it took too long.</summary>
    public bool Measure(Action frame, Func<string> situation)
    {
        Array.Clear(_phases);
        var (real, began, bytes) = (Stopwatch.GetTimestamp(), ThreadClock.Milliseconds, GC.GetAllocatedBytesForCurrentThread());
        var (compiling, collecting) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
        _last = began;
        _excluded = 0d;
        frame();
        var time = ThreadClock.Milliseconds - began - _excluded;
        _times.Add(time);
        if (time < TooLong)
        {
            return false;
        }

        var longest = Array.IndexOf(_phases, _phases.Max());
        _slow.Add(new SlowFrame(
            _game.Clock.Frame, time, Stopwatch.GetElapsedTime(real).TotalMilliseconds, (FramePhase)longest, _phases[longest],
            (JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds,
            (GC.GetTotalPauseDuration() - collecting).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes, situation()));
        return true;
    }

    /// <summary>Runs what is no part of the game, such as the scripted player, whose time doesn't count.</summary>
    public void Exclude(Action action)
    {
        var began = ThreadClock.Milliseconds;
        action();
        var time = ThreadClock.Milliseconds - began;
        _excluded += time;
        _last += time;
    }

    public string Summarize()
    {
        _times.Sort();
        return $"{_times.Count} frames: half up to {_times[_times.Count / 2]:F2} ms, 99 of 100 up to {_times[_times.Count * 99 / 100]:F2} ms, "
            + $"the longest {_times[^1]:F1} ms; {_slow.Count} over {TooLong:F0} ms, {_times.Count(static time => time > 16.7)} over 16.7 ms";
    }

    private void End(FramePhase phase)
    {
        var now = ThreadClock.Milliseconds;
        _phases[(int)phase] += now - _last;
        _last = now;
    }
}
