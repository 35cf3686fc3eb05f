using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow.Side;

/// <summary>Provides the database entries of the running side mission; they are null until one is started.</summary>
public interface ISideMissionDataProvider
{
    SideMissionChainDatabaseEntry? CurrentChain { get; }

    SideMissionDatabaseEntry? CurrentMission { get; }

    /// <summary>How many missions of the current chain are complete.</summary>
    int CurrentMissionIndex { get; }
}
