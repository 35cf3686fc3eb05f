using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow;

/// <summary>The player has died on a side mission.</summary>
public readonly record struct PlayerDeadOnSideMissionSignal(SideMissionDatabaseEntry Mission);

/// <summary>A side mission is won; analytics are reset after the last one of a chain.</summary>
public readonly record struct SideMissionCompletedSignal(SideMissionDatabaseEntry Mission, bool ResetAnalytics);

/// <summary>A side mission has ended without success.</summary>
public readonly record struct SideMissionFailedSignal(SideMissionDatabaseEntry Mission);

/// <summary>A side mission stands in the city.</summary>
public readonly record struct SideMissionPreparedSignal;

/// <summary>A side mission was chosen, and its quest giver is spawned.</summary>
public readonly record struct SideMissionSelectedSignal(SideMissionDatabaseEntry Mission);

/// <summary>The end of a side mission is to be reported; a success has no reason.</summary>
public readonly record struct SideMissionSendAnalyticsSignal(SideMissionDatabaseEntry Mission, MissionState MissionState, string Reason);

/// <summary>A completed side mission is counted: the next one may begin.</summary>
public readonly record struct SideMissionSequenceFinishedSignal;

/// <summary>A side mission starts.</summary>
public readonly record struct SideMissionStartedSignal(SideMissionDatabaseEntry Mission);
