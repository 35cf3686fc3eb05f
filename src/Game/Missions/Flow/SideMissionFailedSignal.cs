using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow;

/// <summary>A side mission has ended without success.</summary>
public readonly record struct SideMissionFailedSignal(SideMissionDatabaseEntry Mission);
