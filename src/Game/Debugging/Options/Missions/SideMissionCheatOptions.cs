/*
 * Works on the side mission chain picked by name and on a mission number that wraps within the
 * chain. Setting a mission rebuilds the chain's progress from nothing, selects the chain, marks it
 * active, saves, and then fires SetMissionCheatSignal. Accepting goes by the chain's progress and
 * not by the chosen number.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Sets up, accepts and wins any side mission.</summary>
[DebugCategory("Side Mission", 15)]
public sealed class SideMissionCheatOptions(
    SignalBus signalBus, IGameStateStorage storage, ISideMissionDatabase database, ISideMissionDataProvider current,
    ISideMissionProgressProvider progress, IInteractableSideMissionService questGivers) : ICheatOptions
{
    private const int CampaignLevel = 15;

    [DebugOption("Chain Name")]
    public CheatOptions.SideMissionChainId ChainName { get; set; }

    /// <summary>Counted from 1.</summary>
    [DebugOption("Mission Index", 1)]
    public int MissionIndex { get; set => field = Math.Max(value, 1); } = 1;

    /// <summary>
    /// The chain is checked before Wrap runs, because Wrap reads Chain, which throws for an unknown
    /// name.
    /// </summary>
    [DebugOption("Info", 4)]
    public string ChainInfo => database.GetChain($"{ChainName}") is { } chain ? Describe(chain, Wrap(MissionIndex - 1)) : "none";

    [DebugOption("Active Chain", 5)]
    public string ActiveChainInfo => current.CurrentChain is { } chain ? Describe(chain, current.CurrentMissionIndex) : "none";

    private SideMissionChainDatabaseEntry Chain =>
        database.GetChain($"{ChainName}") ?? throw new InvalidOperationException($"There is no side mission chain '{ChainName}'.");

    [DebugOption("Set SideMission", 2)]
    public void SetSideMission()
    {
        ResetChain();
        // The missions before the chosen one have to count as completed, which is why the chain is
        // reset first. In a chain of 4, number 3 completes two missions, and number 6 wraps to the
        // second mission and completes one.
        for (var passed = 0; passed < Wrap(MissionIndex - 1); passed++)
        {
            progress.Get().CompleteMission(Chain.Id);
        }

        progress.Get().SelectChain(Chain.Id);
        storage.Get().MissionChainState.IsSideMissionChainActive = true;
        storage.Save(storage.Get());
        signalBus.Fire(new SetMissionCheatSignal(CampaignLevel));
    }

    [DebugOption("Reset Chain", 3)]
    public void ResetChain()
    {
        progress.Get().ResetChainProgress(Chain.Id);
        questGivers.DestroyInteractableMissionObjects();
    }

    [DebugOption("Complete Active Mission", 6)]
    public void CompleteActiveSideMission() => signalBus.Fire(new SideMissionCompleteCheatSignal());

    [DebugOption("Reset All Chains", 7)]
    public void ResetAllChains()
    {
        progress.Get().ResetAllProgress();
        questGivers.DestroyInteractableMissionObjects();
    }

    [DebugOption("Accept Mission", 8)]
    public void AcceptMission()
    {
        // The number of completed missions is also the index of the next one. A finished chain of
        // 4 gives 4, which wraps to the first mission; an empty chain has no mission, so no signal
        // is fired.
        if (Chain.SideMissions.ElementAtOrDefault(Wrap(progress.Get().GetCompleteMissionAmount(Chain.Id))) is { } mission)
        {
            signalBus.Fire(new AcceptSideMissionCheatSignal(mission));
        }
    }

    private static string Describe(SideMissionChainDatabaseEntry chain, int index) =>
        $"Chain: {chain.Name}    Mission: {chain.SideMissions.ElementAtOrDefault(index)?.Name ?? "none"}"
        + $"  ( {index + 1}  /  {chain.MissionCount} )";

    /// <summary>
    /// MissionIndex is at least 1, so the index made from it is never negative and a plain
    /// remainder will do. An empty chain gives 0 instead of a division by zero.
    /// </summary>
    private int Wrap(int index) => Chain.MissionCount == 0 ? 0 : index % Chain.MissionCount;
}
