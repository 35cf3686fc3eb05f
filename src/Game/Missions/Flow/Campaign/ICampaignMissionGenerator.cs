namespace Skyline.Missions.Flow.Campaign;

/// <summary>Places the mission of the current campaign level and keeps it until it is reset.</summary>
public interface ICampaignMissionGenerator
{
    void GenerateIfNotExists();

    /// <summary>Places the mission that it keeps once more, as it was at first.</summary>
    void Renew();

    void Reset();
}
