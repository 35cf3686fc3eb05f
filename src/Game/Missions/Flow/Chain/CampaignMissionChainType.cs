namespace Skyline.Missions.Flow.Chain;

/// <summary>Which actions follow a campaign mission.</summary>
public enum CampaignMissionChainType
{
    PostBattle = 1,
    Empty = 2,
}
