/*
 * Contract for playing side missions: chains are proposed, one is selected, its missions are
 * spawned and completed, and the cases that follow are prepared and collected. Spawning and
 * completing name the chain by a string, selecting and proposing by its SideMissionChainId.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>Moves the player's progress in the side missions.</summary>
public interface ISideMissionProgressService
{
    /// <summary>
    /// Null stands for no chain.
    /// </summary>
    SideMissionChainId? LastCompletedChainId { get; }

    SideMissionChainId? LastAcceptedChainId { get; }

    IReadOnlyList<SideMissionChainId> ProposedChains { get; }

    void SpawnMission(string chainName, int missionIndex);

    int GetSpawnAmount(string chainName, int missionIndex);

    void CompleteMission(string chainName, bool hasCompleteScreen, IEnumerable<IContent> reward);

    ContentItem CollectLastCaseReward(int caseIndex);

    void PrepareMetaShow(CompleteScreenType completeScreenType);

    void SelectChain(SideMissionChainId chainId);

    void SetProposedChains(List<SideMissionChainId> chainIds);

    bool CheckChainIsComplete(SideMissionChainId sideMissionChainId, int chainMissionCount);
}
