namespace Skyline.Services.Reporting;

/// <summary>Reports a step in the playing of a level.</summary>
public readonly record struct AnalyticEventSignal(LevelPlayAction Action, string Reason);
