namespace Skyline.Missions.Flow.Campaign;

/// <summary>Provides the chain of the current campaign mission and its position in it.</summary>
public interface ICampaignChainDataProvider
{
    /// <summary>Null between missions.</summary>
    CampaignMissionChain? CurrentChain { get; }

    /// <summary>Zero-based; keeps growing while the campaign loops.</summary>
    int CurrentMissionIndex { get; }
}
