using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Settings;

/// <summary>Tells analytics which mission the player restarts, and which side missions were on offer.</summary>
public sealed class MissionRestartReporter(ISideMissionProgressProvider sideMissionProgressProvider)
{
    public void Report()
    {
        var progress = sideMissionProgressProvider.Get();
        var chain = progress.CurrentChainId;
        Analytics.LevelRestarted(
            chain?.ToString() ?? "",
            chain is null ? 1 : NextMission(chain),
            [.. progress.ProposedChains.Where(id => id != chain).Select(id => new ProposedSideMissionInfo(id, NextMission(id)))],
            []);

        int NextMission(SideMissionChainId id) => progress.GetCompleteMissionAmount(id) + 1;
    }
}
