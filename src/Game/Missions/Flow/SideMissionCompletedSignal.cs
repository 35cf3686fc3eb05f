using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow;

/// <summary>A side mission is won; analytics are reset after the last one of a chain.</summary>
public readonly record struct SideMissionCompletedSignal(SideMissionDatabaseEntry Mission, bool ResetAnalytics);
