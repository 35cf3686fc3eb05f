using Skyline.Missions.Flow;

namespace Skyline.Debugging;

/// <summary>The debug panel accepts a side mission.</summary>
public readonly record struct AcceptSideMissionCheatSignal(SideMissionDatabaseEntry SideMission);
