using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Campaign;

namespace Skyline.Missions.Flow.Current;

/// <inheritdoc cref="ICurrentMissionDataProvider"/>
public sealed class CurrentMissionDataProvider(ICampaignChainDataProvider campaign) : ICurrentMissionDataProvider
{
    public IMissionChainDatabaseEntry? GetCurrentMissionData() => campaign.CurrentChain;

    public int GetCurrentMissionIndex() => campaign.CurrentMissionIndex + 1;
}
