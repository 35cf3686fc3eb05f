namespace Skyline.Metagame.Core.SavedGame;

/// <summary>What is counted since the application started.</summary>
public sealed class CampaignStatsState
{
    public int LevelInSession { get; set; }
}
