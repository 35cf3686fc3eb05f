/*
 * Picks the chains offered to the player and describes them for the selection. The list itself
 * lives in the progress service; Generate replaces it as a whole, and Get reads it and calls
 * Generate when no proposal can be played. Order matters: the last accepted chain, if it still has
 * a mission, goes first, and Describe gives its continue and replay marks only to the first
 * position.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Flow.Side;

/// <inheritdoc cref="IProposedSideMissionService"/>
public sealed class ProposedSideMissionService(
    ISideMissionProgressService progressService,
    IInteractableSideMissionProvider sideMissionProvider,
    ISideMissionDataProvider dataProvider,
    ISideMissionDatabase database,
    ISideMissionProgressProvider progressProvider) : IProposedSideMissionService
{
    /// <summary>
    /// As an iterator this does nothing until it is enumerated, and each enumeration repeats the
    /// check and may store new proposals.
    /// </summary>
    public IEnumerable<ProposedSideMissionChainInfo> Get()
    {
        if (!progressService.ProposedChains.Any(HasNextMission))
        {
            Generate();
        }

        // The position counts skipped proposals too: if the first chain has no mission left, the
        // second still has position 1 and is not treated as first.
        foreach (var (position, id) in progressService.ProposedChains.Index())
        {
            if (sideMissionProvider.TryGetSideMissionDatabaseEntry(id, out var next))
            {
                yield return Describe(database.GetChain(next)!, isFirst: position == 0, database.GetMissionIndex(next));
            }
        }
    }

    /// <summary>
    /// Adding 1 turns the number of completed missions into the one-based number of the next: after
    /// 2 completed missions it is 3.
    /// </summary>
    public List<ProposedSideMissionInfo> GetCurrentUnselectedProposedSideMissions() => dataProvider.CurrentChain is { } current
        ? [.. progressService.ProposedChains
            .Where(id => id != current.Id)
            .Select(id => new ProposedSideMissionInfo(id, progressProvider.Get().GetCompleteMissionAmount(id) + 1))]
        : [];

    public void Generate()
    {
        // Suppose A was accepted last, A, B and C were proposed, and D is also available: the
        // result is A, then D, then B or C. Without D the second pick finds nothing and only two
        // chains are proposed. The old proposals must stay stored until both picks are made, since
        // the first one excludes them.
        List<SideMissionChainId> proposals = progressService.LastAcceptedChainId is { } last && HasNextMission(last) ? [last] : [];
        AddRandom(excluding: [.. proposals, .. progressService.ProposedChains]);
        AddRandom(excluding: [.. proposals]);
        progressService.SetProposedChains(proposals);

        void AddRandom(SideMissionChainId[] excluding)
        {
            if (sideMissionProvider.GetAvailable(excluding).SelectRandom(RandomServiceProvider.GetDefault()) is { } chain)
            {
                proposals.Add(chain.Id);
            }
        }
    }

    private bool HasNextMission(SideMissionChainId? chainId) => sideMissionProvider.TryGetSideMissionDatabaseEntry(chainId, out _);

    /// <summary>
    /// Replay marks a first chain that was accepted last but is not the one completed last. The
    /// mission index passed in is zero-based, so the first mission of a chain is never marked as
    /// continued.
    /// </summary>
    private ProposedSideMissionChainInfo Describe(SideMissionChainDatabaseEntry chain, bool isFirst, int missionIndex) => new()
    {
        ChainId = chain.Id,
        ChainLocalizedName = chain.LocalizedName,
        ChainLocalizedDescription = chain.LocalizedDescription,
        MissionIndex = missionIndex,
        MissionCount = chain.MissionCount,
        BorderSprite = chain.SideMissionBorderSpriteId,
        ChainSprite = chain.SideMissionSpriteId,
        ChainTypeSprite = chain.SideMissionTypeSpriteId,
        Continue = isFirst && missionIndex > 0 && HasNextMission(progressService.LastCompletedChainId),
        Replay = isFirst && progressService.LastAcceptedChainId == chain.Id && progressService.LastCompletedChainId != chain.Id,
    };
}
