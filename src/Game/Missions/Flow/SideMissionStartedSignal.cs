using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow;

/// <summary>A side mission starts.</summary>
public readonly record struct SideMissionStartedSignal(SideMissionDatabaseEntry Mission);
