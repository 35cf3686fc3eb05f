using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.QuestGivers;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Describes the running campaign or side mission for its events.</summary>
public sealed class LevelRunReader(
    ICurrentMissionLoopProvider missionLoops,
    ICurrentMissionInfoProvider missionInfos,
    ICurrentMissionDataProvider missionData,
    ISideMissionProgressProvider sideProgress,
    IProposedSideMissionService proposals,
    IInteractableSideMissionProvider sideMissions,
    IInteractableSideMissionService questGivers)
{
    /// <summary>In unscaled time.</summary>
    public float StartTime => missionLoops.CurrentMissionLoop?.LevelStartTime ?? questGivers.SideMissionLevelStarted;

    public IReadOnlyList<Dictionary<string, object?>> Stages =>
        [.. (missionLoops.CurrentMissionLoop?.StagesInfo ?? []).Select(static stage => stage.Arguments)];

    /// <summary>Null between missions.</summary>
    public LevelRun? Read(int attempt)
    {
        // The game may be closed while it loads, when there is no saved game to ask.
        if (missionInfos.CurrentMissionInfo is null && questGivers.SideMissionLevelStarted == 0f)
        {
            return null;
        }

        var progress = sideProgress.Get();
        var (chain, sideChain) = (missionData.GetCurrentMissionData(), progress.CurrentChainId);
        if (FindPlace(sideChain) is not var (scheme, point) || (chain is null && sideChain is null))
        {
            return null;
        }

        return new LevelRun
        {
            LevelScheme = scheme,
            MissionPoint = point,
            Attempt = attempt,
            LevelType = chain?.ChainId ?? $"{sideChain}",
            ChainMissionNumber = chain is null ? NextMissionOf(sideChain!) : missionData.GetCurrentMissionIndex(),
            UnselectedSideMissions = chain is null
                ?
                [
                    .. progress.ProposedChains.Where(id => id != sideChain)
                        .Select(id => new ProposedSideMissionInfo($"{id}", NextMissionOf(id))),
                ]
                : proposals.GetCurrentUnselectedProposedSideMissions(),
            CompletedArcs = [.. sideMissions.GetCompletedSideMissionChainIds().Select(static id => $"{id}")],
        };

        int NextMissionOf(SideMissionChainId id) => progress.GetCompleteMissionAmount(id) + 1;
    }

    /// <summary>A side mission has no mission info until its quest giver has been talked to.</summary>
    private (string Scheme, string Point)? FindPlace(SideMissionChainId? sideChain)
    {
        if (missionInfos.CurrentMissionInfo is { } mission)
        {
            return (mission.Name ?? "", $"{mission.MissionStartPoint}");
        }

        return sideChain is not null && sideMissions.TryGetSideMissionDatabaseEntry($"{sideChain}", out var entry)
            ? ($"{entry.MissionPrefabs.FirstOrDefault()}", $"{entry.InteractableObjectConfig?.SpawnPointId}")
            : null;
    }
}
