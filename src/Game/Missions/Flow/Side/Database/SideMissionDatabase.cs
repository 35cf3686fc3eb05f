/*
 * Answers lookups over two lists that are set when the object is created: the chains in their
 * order, and records that assign chain ids to a type. Chains and missions are compared by
 * reference, because their classes define no equality, whereas type lookups go by the chain's id,
 * which is built from its name.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities.Collections;

namespace Skyline.Missions.Flow.Side.Database;

/// <inheritdoc cref="ISideMissionDatabase"/>
public sealed class SideMissionDatabase : ISideMissionDatabase
{
    public required SceneId DefaultScene { get; init; }

    public IReadOnlyList<SideMissionChainDatabaseEntry> SideMissionChains { get; init; } = [];

    /// <summary>Exactly one record for each type; every chain is listed in one.</summary>
    public IReadOnlyList<SideMissionChainType> SideMissionChainTypes { get; init; } = [];

    public IReadOnlyList<SideMissionChainDatabaseEntry> GetAllChains() => SideMissionChains;

    /// <summary>
    /// The result follows the order of SideMissionChains, not that of the ids. Single throws unless
    /// exactly one record has the type, so a type without chains still needs a record with an empty
    /// list.
    /// </summary>
    public IReadOnlyList<SideMissionChainDatabaseEntry> GetAllChainsByType(ChainType chainType)
    {
        var ids = SideMissionChainTypes.Single(record => record.Type == chainType).MissionChains;
        return [.. SideMissionChains.Where(chain => ids.Contains(chain.Id))];
    }

    public int GetChainIndex(SideMissionChainDatabaseEntry missionChain) => SideMissionChains.FindIndex(chain => chain == missionChain);

    /// <summary>
    /// A result of 0 means either the first mission or one that no chain holds; GetChain tells them
    /// apart.
    /// </summary>
    public int GetMissionIndex(SideMissionDatabaseEntry sideMission) =>
        GetChain(sideMission)?.SideMissions.FindIndex(mission => mission == sideMission) ?? 0;

    public SideMissionChainDatabaseEntry? GetChain(SideMissionDatabaseEntry sideMission) =>
        SideMissionChains.FirstOrDefault(chain => chain.SideMissions.Contains(sideMission));

    public SideMissionChainDatabaseEntry? GetChain(string? chainName) => SideMissionChains.FirstOrDefault(chain => chain.Name == chainName);

    /// <summary>
    /// The null-conditional access makes the type nullable, so Infinite, whose value is 0, is not
    /// mistaken for a missing record.
    /// </summary>
    public ChainType GetChainType(SideMissionChainDatabaseEntry chain) =>
        SideMissionChainTypes.FirstOrDefault(record => record.MissionChains.Contains(chain.Id))?.Type
        ?? throw new NotImplementedException($"The sideMissionChainDatabaseEntry {chain.Name} is not found in chain types");
}
