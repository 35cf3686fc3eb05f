using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Tests;

/// <summary>Collects what is logged as an error while it lives.</summary>
internal sealed class LogWatch : IDisposable
{
    private readonly List<string> _errors = [];

    public LogWatch() => Log.Written += Hear;

    public IReadOnlyList<string> Errors => _errors;

    public void Dispose() => Log.Written -= Hear;

    private void Hear(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
        {
            _errors.Add(message);
        }
    }
}
