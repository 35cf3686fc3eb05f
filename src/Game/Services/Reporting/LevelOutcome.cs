namespace Skyline.Services.Reporting;

/// <summary>What is known of an attempt at a mission once it is over.</summary>
public sealed record LevelOutcome
{
    public required int DurationMs { get; init; }

    public PerformanceTrackingData? PerformanceTrackingData { get; init; }

    /// <summary>The parameters of each of its stages.</summary>
    public IReadOnlyList<Dictionary<string, object?>> Stages { get; init; } = [];

    /// <summary>What each hero had equipped.</summary>
    public Dictionary<string, IReadOnlyList<string>> Gadgets { get; init; } = [];
}
