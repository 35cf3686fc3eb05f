using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Debugging;

/// <summary>The debug panel accepts a side mission.</summary>
public readonly record struct AcceptSideMissionCheatSignal(SideMissionDatabaseEntry SideMission);
