using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionLoopProvider"/>
public sealed class CurrentMissionLoopProvider(ICampaignMissionLoopProvider campaign, ISideMissionLoopProvider side)
    : ICurrentMissionLoopProvider
{
    public IMissionLoop? CurrentMissionLoop => campaign.CurrentMissionLoop ?? side.CurrentMissionLoop;
}
