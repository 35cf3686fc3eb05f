using System.Diagnostics.Tracing;
using Microsoft.Diagnostics.NETCore.Client;
using Microsoft.Diagnostics.Tracing.Etlx;

namespace Skyline.Benchmarks.Frames;

/// <summary>Looks a thousand times a second at what this program does, and tells which call took most of a frame.</summary>
internal sealed class StackSampler : IDisposable
{
    private const string Marks = "Skyline-SlowFrames";

    /// <summary>The innermost call that a third of a frame's samples are in counts as its cause; so many of its callers are named.</summary>
    private const int Callers = 3;

    private readonly EventSource _marks = new(Marks);
    private readonly string _file = Path.GetTempFileName();
    private readonly EventPipeSession _session;
    private readonly Task _writing;

    public StackSampler()
    {
        _session = new DiagnosticsClient(Environment.ProcessId).StartEventPipeSession(
            [
                new EventPipeProvider("Microsoft-DotNETCore-SampleProfiler", EventLevel.Informational),
                new EventPipeProvider(Marks, EventLevel.Verbose),
            ]);
        _writing = Task.Run(async () =>
        {
            await using var file = File.Create(_file);
            await _session.EventStream.CopyToAsync(file);
        });
    }

    /// <summary>Call right after each slow frame.</summary>
    public void Mark() => _marks.Write("Slow");

    /// <summary>Ends the sampling and names each slow frame's longest call.</summary>
    public IEnumerable<string> Explain(IReadOnlyList<SlowFrame> frames)
    {
        _session.Stop();
        _writing.Wait();
        using var log = new TraceLog(TraceLog.CreateFromEventPipeDataFile(_file));
        var marks = log.Events.Where(static mark => mark.ProviderName == Marks)
            .Select(static mark => (mark.ThreadID, Time: mark.TimeStampRelativeMSec)).ToArray();
        return [.. frames.Zip(marks, (frame, mark) => Explain(log, mark.ThreadID, mark.Time, frame.RealMilliseconds))];
    }

    public void Dispose()
    {
        _session.Dispose();
        _marks.Dispose();
        File.Delete(_file);
        File.Delete(Path.ChangeExtension(_file, ".etlx"));
    }

    private static string Explain(TraceLog log, int thread, double end, double length)
    {
        var stacks = log.Events.FilterByTime(end - length, end)
            .Where(sample => sample.ThreadID == thread && sample.ProviderName == "Microsoft-DotNETCore-SampleProfiler")
            .Select(static sample => ReadStack(sample.CallStack())).ToArray();
        var path = new List<string>();
        while (stacks.Where(stack => stack.Count > path.Count).GroupBy(stack => stack[path.Count]).MaxBy(static calls => calls.Count())
            is { } calls && calls.Count() * 3 > stacks.Length)
        {
            path.Add(calls.Key);
        }

        return path.Count == 0 ? "unknown" : string.Join(" > ", path.TakeLast(Callers + 1));
    }

    /// <summary>The outermost call first.</summary>
    private static List<string> ReadStack(TraceCallStack? stack)
    {
        var calls = new List<string>();
        for (; stack is not null; stack = stack.Caller)
        {
            calls.Add(stack.CodeAddress.FullMethodName.Split('(')[0].Replace("Skyline.", ""));
        }

        calls.Reverse();
        return calls;
    }
}
