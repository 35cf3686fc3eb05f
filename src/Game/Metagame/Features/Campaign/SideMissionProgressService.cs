/*
 * Changes side mission progress, grants its rewards and stores the outcome. Every operation goes
 * through a SideMissionProgress that the provider builds anew over the saved state. Methods that
 * change progress then call Save, which passes the storage's current state back to it, so changes
 * must have been made in that same state.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ISideMissionProgressService"/>
public sealed class SideMissionProgressService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    ISideMissionProgressProvider sideMissionProgressProvider,
    ICharacterUnlockPartsApplier characterUnlockPartsApplier) : ISideMissionProgressService
{
    public SideMissionChainId? LastCompletedChainId => Progress.LastCompletedChainId;

    public SideMissionChainId? LastAcceptedChainId => Progress.LastAcceptedChainId;

    public IReadOnlyList<SideMissionChainId> ProposedChains => Progress.ProposedChains;

    private SideMissionProgress Progress => sideMissionProgressProvider.Get();

    public void SpawnMission(string chainName, int missionIndex)
    {
        // The wrapper is dropped after this call, so the change lasts only through the state
        // beneath it.
        Progress.SpawnMission(new SideMissionChainId(chainName), missionIndex);
        Save();
    }

    public int GetSpawnAmount(string chainName, int missionIndex) =>
        Progress.GetSpawnAmount(new SideMissionChainId(chainName), missionIndex);

    public void CompleteMission(string chainName, bool hasCompleteScreen, IEnumerable<IContent> reward)
    {
        // Progress and reward both change before the single save, so one write holds the two
        // together.
        Progress.CompleteMission(new SideMissionChainId(chainName));
        contentModel.ApplyContent(new Game(gameStateStorage.Get()), reward);
        Save();

        if (hasCompleteScreen)
        {
            // Runs after the save, so a failure here comes when mission and reward are already
            // stored.
            characterUnlockPartsApplier.ApplyUnlockParts();
        }
    }

    /// <summary>
    /// Neither grants nor saves by itself, but hands CaseRewards the storage and the content model.
    /// </summary>
    public ContentItem CollectLastCaseReward(int caseIndex) =>
        CaseRewards.Collect(Progress.LastCasesReward, caseIndex, gameStateStorage, contentModel);

    public void PrepareMetaShow(CompleteScreenType completeScreenType)
    {
        // Other screen types change and save nothing.
        if (completeScreenType == CompleteScreenType.Cases)
        {
            Progress.PrepareCaseMetaShow();
            // LastCasesReward is read after the preparation, so the free rewards come from what
            // that step leaves.
            contentModel.ApplyContent(new Game(gameStateStorage.Get()), CaseRewards.GetFree(Progress.LastCasesReward));
            Save();
        }
    }

    public void SelectChain(SideMissionChainId chainId)
    {
        Progress.SelectChain(chainId);
        Save();
    }

    public void SetProposedChains(List<SideMissionChainId> chainIds)
    {
        Progress.SetProposedChains(chainIds);
        Save();
    }

    /// <summary>
    /// A chain without an entry is incomplete, even for a count of 0. With a count of 3, 2
    /// completions give false, 3 or more give true.
    /// </summary>
    public bool CheckChainIsComplete(SideMissionChainId sideMissionChainId, int chainMissionCount) =>
        Progress.SequenceCompleteAmountSet.TryGetValue(sideMissionChainId, out var completed) && completed >= chainMissionCount;

    private void Save() => gameStateStorage.Save(gameStateStorage.Get());
}
