using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Side;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionInfoProvider"/>
public sealed class CurrentMissionInfoProvider(ICampaignMissionInfoProvider campaign, ISideMissionInfoProvider side)
    : ICurrentMissionInfoProvider
{
    public IMissionInfo? CurrentMissionInfo => campaign.CurrentMissionInfo ?? side.CurrentMissionInfo;
}
