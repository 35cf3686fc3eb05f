using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow;

/// <summary>The end of a side mission is to be reported; a success has no reason.</summary>
public readonly record struct SideMissionSendAnalyticsSignal(SideMissionDatabaseEntry Mission, MissionState MissionState, string Reason);
