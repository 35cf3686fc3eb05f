namespace Skyline.Missions.Phases;

/// <summary>A snapshot of a phase for analytics.</summary>
/// <param name="TrackDetails">Whether the phase counts as a stage of the mission.</param>
/// <param name="PhaseType">The name of the phase's class.</param>
/// <param name="DurationMilliseconds">How long the phase has run, in real time.</param>
/// <param name="State">The state at the time of the snapshot.</param>
/// <param name="NestedDetails">Children that are reported as stages instead of the phase itself.</param>
/// <param name="Details">The phase's own analytics values.</param>
public readonly record struct PhaseDetails(
    bool TrackDetails,
    string PhaseType,
    long DurationMilliseconds,
    MissionState State,
    IReadOnlyList<PhaseDetails> NestedDetails,
    IReadOnlyDictionary<string, object>? Details);
