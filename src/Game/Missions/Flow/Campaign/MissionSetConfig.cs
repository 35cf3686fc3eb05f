namespace Skyline.Missions.Flow.Campaign;

/// <summary>The chains of a campaign, in play order.</summary>
public sealed record MissionSetConfig(IReadOnlyList<CampaignMissionChain> Chains);
