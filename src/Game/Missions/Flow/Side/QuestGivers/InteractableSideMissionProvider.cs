/*
 * Works out which chains can be played now from the saved progress, the chain's type and the
 * current scene. The lookups for available missions all end in TryGetAvailableMission, so a chain
 * counts as available exactly when a next mission can be named for it. Completed chains are judged
 * separately, by progress alone.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Services.Scenes;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <inheritdoc cref="IInteractableSideMissionProvider"/>
public sealed class InteractableSideMissionProvider(
    ISideMissionDatabase database,
    ISideMissionProgressProvider progressProvider,
    ISideMissionProgressService progressService,
    ISceneService sceneService) : IInteractableSideMissionProvider
{
    public IReadOnlyList<SideMissionChainDatabaseEntry> GetAvailable(params SideMissionChainId[] excludingChainIds)
    {
        // The choice between finite and conditional chains is made before the exclusions apply. If
        // the only available finite chain is excluded, the conditional ones still stay out and
        // just the infinite ones remain.
        var chains = GetAvailable(ChainType.Finite) is [_, ..] finite ? finite : GetAvailable(ChainType.InfiniteConditional);
        return [.. chains.Concat(GetAvailable(ChainType.Infinite)).Where(chain => !excludingChainIds.Contains(chain.Id))];
    }

    public bool TryGetSideMissionDatabaseEntry(string? chainName, [NotNullWhen(true)] out SideMissionDatabaseEntry? nextMission)
    {
        // Assigned first because an unknown chain name ends the condition below before the out
        // parameter is set.
        nextMission = null;
        return database.GetChain(chainName) is { } chain && TryGetAvailableMission(chain, out nextMission);
    }

    public IReadOnlyList<SideMissionChainId> GetCompletedSideMissionChainIds() =>
    [
        .. database.GetAllChainsByType(ChainType.Finite)
            .Where(chain => progressService.CheckChainIsComplete(chain.Id, chain.MissionCount))
            .Select(static chain => chain.Id),
    ];

    private SideMissionChainDatabaseEntry[] GetAvailable(ChainType type) =>
        [.. database.GetAllChainsByType(type).Where(chain => TryGetAvailableMission(chain, out _))];

    private bool TryGetAvailableMission(SideMissionChainDatabaseEntry chain, [NotNullWhen(true)] out SideMissionDatabaseEntry? mission)
    {
        var index = progressProvider.Get().GetCompleteMissionAmount(chain.Id);
        // Chains that are not finite start over: with 4 missions and 9 completed, the index is 9 %
        // 4 = 1. A finite chain with 4 of 4 completed keeps index 4, so nothing is left after the
        // skip. The count check avoids a division by zero for an empty chain.
        if (database.GetChainType(chain) != ChainType.Finite && chain.MissionCount > 0)
        {
            index %= chain.MissionCount;
        }

        // Missions of other scenes are passed over, so the result may lie beyond the index. The
        // search does not wrap round: at index 3, a chain whose only mission in this scene is
        // number 0 has none available.
        mission = chain.SideMissions.Skip(index).FirstOrDefault(candidate => candidate.Scene == sceneService.CurrentSceneId);
        return mission is not null;
    }
}
