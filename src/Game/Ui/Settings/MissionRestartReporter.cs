using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Current;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Settings;

/// <summary>Tells analytics which mission the player restarts, and which side missions were on offer.</summary>
public sealed class MissionRestartReporter(ICurrentMissionDataProvider currentMission, ISideMissionProgressProvider sideMissions)
{
    public void Report()
    {
        var progress = sideMissions.Get();
        var (chain, number) = currentMission.GetCurrentMissionData() is { } running
            ? (running.ChainId, currentMission.GetCurrentMissionIndex())
            : (progress.CurrentChainId?.ToString() ?? "", progress.CurrentChainId is { } saved ? NextMission(saved) : 1);
        var unselected = progress.ProposedChains.Where(id => id.ToString() != chain);
        Analytics.LevelRestarted(chain, number, [.. unselected.Select(id => new ProposedSideMissionInfo(id, NextMission(id)))], []);

        int NextMission(SideMissionChainId id) => progress.GetCompleteMissionAmount(id) + 1;
    }
}
