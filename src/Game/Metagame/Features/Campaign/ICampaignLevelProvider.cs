namespace Skyline.Metagame.Features.Campaign;

/// <summary>How far the campaign has come.</summary>
public interface ICampaignLevelProvider
{
    int CurrentLevel { get; }
}
