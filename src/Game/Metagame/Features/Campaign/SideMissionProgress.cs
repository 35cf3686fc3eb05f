/*
 * Wraps SideMissionProgressState, which counts completed missions and starts for each chain and
 * remembers the current, last accepted and last completed chain. Selecting a chain makes it
 * current, and completing a mission counts it and clears that choice. PrepareCaseMetaShow fills
 * the cases. Nothing here saves the state, so the caller must.
 */
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>How far the player is in the chains of side missions.</summary>
public sealed class SideMissionProgress(
    SideMissionProgressState state, ISideMissionMetaConfiguration sideMissionMetaConfiguration)
{
    private readonly SideMissionProgressState _state = AssertUtils.Required(state);
    private readonly ISideMissionMetaConfiguration _sideMissionMetaConfiguration = AssertUtils.Required(sideMissionMetaConfiguration);

    /// <summary>How many side missions are completed in all.</summary>
    public int CurrentLevel => _state.CurrentLevel;

    /// <summary>
    /// Null while no chain is selected, which includes the time after each completed mission.
    /// </summary>
    public SideMissionChainId? CurrentChainId => _state.CurrentSideMissionChainId;

    public SideMissionChainId? LastCompletedChainId => _state.LastCompletedSideMissionChainId;

    public SideMissionChainId? LastAcceptedChainId => _state.LastAcceptedSideMissionChainId;

    public IReadOnlyList<SideMissionChainId> ProposedChains => _state.ProposedSideMissionChains;

    /// <summary>How many missions of each chain are completed, which is also the place of its next one.</summary>
    public IReadOnlyDictionary<SideMissionChainId, int> SequenceCompleteAmountSet => _state.SequenceCompleteAmountSet;

    public IReadOnlyList<ContentItem> LastCasesReward
    {
        get => _state.LastCompletedLevelCasesReward;
        set => _state.LastCompletedLevelCasesReward = [.. value];
    }

    public int CasesMetaGameShownCount
    {
        get => _state.CasesMetaGameShownCount;
        set => _state.CasesMetaGameShownCount = value;
    }

    /// <summary>
    /// A chain without an entry counts as 0.
    /// </summary>
    public int GetCompleteMissionAmount(SideMissionChainId chainId) => _state.SequenceCompleteAmountSet.GetValueOrDefault(chainId);

    /// <summary>How often a mission of a chain was started.</summary>
    public int GetSpawnAmount(SideMissionChainId chainId, int missionIndex) =>
        _state.MissionsAttemptAmountSet.TryGetValue(chainId, out var attempts) && missionIndex < attempts.Count
            ? attempts[missionIndex]
            : 0;

    public void SpawnMission(SideMissionChainId chainId, int missionIndex)
    {
        if (!_state.MissionsAttemptAmountSet.TryGetValue(chainId, out var attempts))
        {
            // The new list goes into the dictionary at once, so the counts added below become part
            // of the state.
            _state.MissionsAttemptAmountSet.Add(chainId, attempts = []);
        }

        // Pads the list until the index exists: starting mission 2 of a new chain makes 0, 0, 0
        // and then 0, 0, 1.
        while (attempts.Count <= missionIndex)
        {
            attempts.Add(0);
        }

        attempts[missionIndex]++;
    }

    /// <summary>
    /// Raises both the chain's own count and the total over all chains.
    /// </summary>
    public void CompleteMission(SideMissionChainId chainId)
    {
        _state.SequenceCompleteAmountSet[chainId] = GetCompleteMissionAmount(chainId) + 1;
        _state.LastCompletedSideMissionChainId = chainId;
        _state.CurrentLevel++;
        // Clears the current chain only; the last accepted chain stays, so it can still be read
        // after the mission.
        ResetCurrentChainId();
    }

    public void SelectChain(SideMissionChainId chainId)
    {
        _state.CurrentSideMissionChainId = chainId;
        _state.LastAcceptedSideMissionChainId = chainId;
    }

    public void ResetCurrentChainId() => _state.CurrentSideMissionChainId = null;

    /// <summary>
    /// Sends the chain back to its first mission. The total in CurrentLevel and the start counts
    /// are left as they are.
    /// </summary>
    public void ResetChainProgress(SideMissionChainId chainId) => _state.SequenceCompleteAmountSet[chainId] = 0;

    public void ResetAllProgress() => _state.SequenceCompleteAmountSet.Clear();

    /// <summary>
    /// Keeps the caller's list itself, not a copy, so the caller should not change it afterwards.
    /// </summary>
    public void SetProposedChains(List<SideMissionChainId> chainIds) => _state.ProposedSideMissionChains = chainIds;

    /// <summary>Chooses what lies in the cases that are about to be shown.</summary>
    public void PrepareCaseMetaShow()
    {
        // Raised before the lookup, so the first show asks for count 1. The result is stored, and
        // reading LastCasesReward later does not ask the configuration again.
        CasesMetaGameShownCount++;
        LastCasesReward = _sideMissionMetaConfiguration.GetCaseReward(CasesMetaGameShownCount);
    }
}
