using Skyline.Engine.Core.Injection;

namespace Skyline.Missions.Flow.Chain;

/// <inheritdoc cref="ICampaignMissionChainFactory"/>
public sealed class CampaignMissionChainFactory(Container container) : ICampaignMissionChainFactory
{
    public ICampaignMissionActionsChain Build(CampaignMissionChainType type) => type switch
    {
        CampaignMissionChainType.PostBattle => container.Instantiate<CampaignMissionActionsChain>(),
        CampaignMissionChainType.Empty => container.Instantiate<CampaignMissionWithoutPostBattleActionsChain>(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
