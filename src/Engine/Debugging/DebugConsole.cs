using System.Collections.Concurrent;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Debugging;

/// <summary>Keeps the latest entries of the log, which any thread may write.</summary>
public sealed class DebugConsole : IDisposable
{
    private const int Capacity = 200;

    private readonly ConcurrentQueue<(LogLevel Level, string Message)> _entries = new();

    public DebugConsole() => Log.Observed += Add;

    public IEnumerable<(LogLevel Level, string Message)> Entries => _entries;

    /// <summary>The latest error that the panel has not shown yet.</summary>
    public string? UnreadError { get; set; }

    public void Dispose() => Log.Observed -= Add;

    private void Add(LogLevel level, string message)
    {
        _entries.Enqueue((level, message));
        if (_entries.Count > Capacity)
        {
            _entries.TryDequeue(out _);
        }

        if (level == LogLevel.Error)
        {
            UnreadError = message;
        }
    }
}
