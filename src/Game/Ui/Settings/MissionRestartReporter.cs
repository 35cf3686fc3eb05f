using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Settings;

/// <summary>Tells analytics which mission the player restarts, and which side missions were on offer.</summary>
public sealed class MissionRestartReporter(
    ICurrentMissionDataProvider currentMission,
    ISideMissionProgressProvider sideMissions,
    IProposedSideMissionService proposals,
    IInteractableSideMissionProvider sideMissionProvider)
{
    public void Report()
    {
        var progress = sideMissions.Get();
        string[] completed = [.. sideMissionProvider.GetCompletedSideMissionChainIds().Select(static id => id.ToString())];
        if (currentMission.GetCurrentMissionData() is { } running)
        {
            Analytics.LevelRestarted(
                running.ChainId, currentMission.GetCurrentMissionIndex(), proposals.GetCurrentUnselectedProposedSideMissions(), completed);
            return;
        }

        var chosen = progress.CurrentChainId;
        var unselected = progress.ProposedChains.Where(id => id != chosen).Select(id => new ProposedSideMissionInfo(id, NextMission(id)));
        Analytics.LevelRestarted(chosen?.ToString() ?? "", chosen is null ? 1 : NextMission(chosen), [.. unselected], completed);

        int NextMission(SideMissionChainId id) => progress.GetCompleteMissionAmount(id) + 1;
    }
}
