/*
 * Merges a stage's three fixed values with optional extra details into one dictionary, which
 * ToString writes as JSON.
 */
using Skyline.Services.Reporting;

namespace Skyline.Missions.Phases;

/// <summary>One stage of a mission as analytics sees it.</summary>
public sealed class StageAnalyticDetails
{
    public StageAnalyticDetails(int stage, long duration, bool isComplete, IReadOnlyDictionary<string, object>? details)
    {
        Arguments = new() { ["Stage"] = stage, ["Duration"] = duration, ["Complete"] = isComplete };
        foreach (var (key, value) in details ?? Enumerable.Empty<KeyValuePair<string, object>>())
        {
            // Add throws on a duplicate key, so details must not contain Stage, Duration or
            // Complete.
            Arguments.Add(key, value);
        }
    }

    public Dictionary<string, object?> Arguments { get; }

    public override string ToString() => EventJson.Write(Arguments);
}
