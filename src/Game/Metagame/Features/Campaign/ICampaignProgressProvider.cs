namespace Skyline.Metagame.Features.Campaign;

/// <summary>Gives access to the saved progress in the campaign.</summary>
public interface ICampaignProgressProvider
{
    CampaignProgress Get();
}
