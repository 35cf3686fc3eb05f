using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Side;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionDataProvider"/>
public sealed class CurrentMissionDataProvider(ICampaignChainDataProvider campaign, ISideMissionDataProvider side)
    : ICurrentMissionDataProvider
{
    public IMissionChainDatabaseEntry? GetCurrentMissionData() => (IMissionChainDatabaseEntry?)campaign.CurrentChain ?? side.CurrentChain;

    public int GetCurrentMissionIndex() => (campaign.CurrentChain is null ? side.CurrentMissionIndex : campaign.CurrentMissionIndex) + 1;
}
