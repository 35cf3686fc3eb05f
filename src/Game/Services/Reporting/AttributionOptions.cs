using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Services.Reporting;

/// <summary>What the attribution service is started with.</summary>
public sealed record AttributionOptions(string AppToken)
{
    public bool IsProduction { get; init; }

    public LogLevel LogLevel { get; init; }

    public bool SendsInBackground { get; init; }

    public bool BuffersEvents { get; init; }

    public bool ReadsAdvertisingIds { get; init; }

    /// <summary>Receives the device id, which may be empty.</summary>
    public required Action<string?> SessionStarted { get; init; }

    /// <summary>Receives the reason and the device id, which may be empty.</summary>
    public required Action<string, string?> SessionFailed { get; init; }
}
