using Skyline.Missions.Flow.Campaign;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionInfoProvider"/>
public sealed class CurrentMissionInfoProvider(ICampaignMissionInfoProvider campaign) : ICurrentMissionInfoProvider
{
    public IMissionInfo? CurrentMissionInfo => campaign.CurrentMissionInfo;
}
