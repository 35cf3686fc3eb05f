using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionLoopProvider"/>
public sealed class CurrentMissionLoopProvider(ICampaignMissionLoopProvider campaign) : ICurrentMissionLoopProvider
{
    public IMissionLoop? CurrentMissionLoop => campaign.CurrentMissionLoop;
}
