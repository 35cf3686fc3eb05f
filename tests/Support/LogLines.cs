using Skyline.Engine.Core.Diagnostics;

namespace Skyline.TestSupport;

/// <summary>Collects the log's lines while a test runs.</summary>
internal sealed class LogLines : List<string>, IDisposable
{
    public LogLines() => Log.Written += Write;

    public void Dispose() => Log.Written -= Write;

    private void Write(LogLevel level, string line) => Add($"{level}: {line}");
}
