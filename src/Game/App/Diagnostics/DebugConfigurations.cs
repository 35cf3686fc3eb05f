using Skyline.Engine.Diagnostics;

namespace Skyline.App.Diagnostics;

/// <summary>What a build shows its developers.</summary>
public sealed class DebugConfigurations
{
    public LogLevel AllowedLogType { get; init; }
}
