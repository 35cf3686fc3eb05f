using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Services.Reporting;

namespace Skyline.Debugging.Options;

/// <summary>Stands apart from the general options because analytics start before the services that those need.</summary>
[DebugCategory("Analytics")]
public sealed class AnalyticsCheatOptions : ICheatOptions, IAnalyticsCheatOptions
{
    [DebugOption("Log Events")]
    public bool LogAnalyticsEvents { get; set; } = true;
}
