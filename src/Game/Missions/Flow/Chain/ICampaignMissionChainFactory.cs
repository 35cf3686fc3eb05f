namespace Skyline.Missions.Flow.Chain;

/// <summary>Creates the actions that follow a campaign mission.</summary>
public interface ICampaignMissionChainFactory
{
    ICampaignMissionActionsChain Build(CampaignMissionChainType type);
}
