using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Debugging;

/// <summary>The debug panel accepts a side mission.</summary>
public readonly record struct AcceptSideMissionCheatSignal(SideMissionDatabaseEntry SideMission);

/// <summary>A developer completes the running encounter.</summary>
public readonly record struct CompleteEncounterCheatSignal;

/// <summary>A developer chose the campaign level to play.</summary>
public readonly record struct SetMissionCheatSignal(int NextCampaignLevel);

/// <summary>A developer completes the running side mission.</summary>
public readonly record struct SideMissionCompleteCheatSignal;
