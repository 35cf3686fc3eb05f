namespace Skyline.Metagame.Features.Campaign;

/// <summary>Counts the campaign levels finished since the game was started.</summary>
public interface ICampaignStatsProvider
{
    int GetLevelInSession();

    void IncrementLevelInSession();
}
