namespace Skyline.Metagame.Features.Campaign;

/// <summary>Tells how far the player is.</summary>
public interface ICampaignLevelProvider
{
    int CurrentLevel { get; }

    int LevelsCompleted { get; }

    int CurrentCampaignPlusSideLevel { get; }
}
