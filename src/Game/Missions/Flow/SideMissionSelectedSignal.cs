using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow;

/// <summary>A side mission was chosen, and its quest giver is spawned.</summary>
public readonly record struct SideMissionSelectedSignal(SideMissionDatabaseEntry Mission);
