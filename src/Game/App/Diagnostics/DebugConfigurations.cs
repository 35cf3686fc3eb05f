using Skyline.Engine.Core.Diagnostics;

namespace Skyline.App.Diagnostics;

/// <summary>Debug options of a build.</summary>
public sealed class DebugConfigurations
{
    public LogLevel AllowedLogType { get; init; }
}
