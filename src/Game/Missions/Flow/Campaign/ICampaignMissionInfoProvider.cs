namespace Skyline.Missions.Flow.Campaign;

/// <summary>Provides the campaign mission that stands in the city.</summary>
public interface ICampaignMissionInfoProvider
{
    /// <summary>Null between missions.</summary>
    IMissionInfo? CurrentMissionInfo { get; }
}
