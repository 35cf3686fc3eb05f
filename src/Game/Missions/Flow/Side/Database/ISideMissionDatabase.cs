using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>The chains of side missions. Missions are found by reference.</summary>
public interface ISideMissionDatabase
{
    /// <summary>The scene in which all of them are played.</summary>
    SceneId DefaultScene { get; }

    IReadOnlyList<SideMissionChainDatabaseEntry> GetAllChains();

    IReadOnlyList<SideMissionChainDatabaseEntry> GetAllChainsByType(ChainType chainType);

    /// <summary>-1 for an unknown chain.</summary>
    int GetChainIndex(SideMissionChainDatabaseEntry missionChain);

    /// <summary>The zero-based position in its chain; 0 for an unknown mission.</summary>
    int GetMissionIndex(SideMissionDatabaseEntry sideMission);

    SideMissionChainDatabaseEntry? GetChain(SideMissionDatabaseEntry sideMission);

    SideMissionChainDatabaseEntry? GetChain(string? chainName);

    ChainType GetChainType(SideMissionChainDatabaseEntry chain);
}
