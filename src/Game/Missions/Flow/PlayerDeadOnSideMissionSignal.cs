using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow;

/// <summary>The player has died on a side mission.</summary>
public readonly record struct PlayerDeadOnSideMissionSignal(SideMissionDatabaseEntry Mission);
