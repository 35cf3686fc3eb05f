namespace Skyline.Metagame.Features.Campaign;

/// <summary>Tells which collection of missions the player's campaign uses.</summary>
public interface ICampaignLevelsDatabaseInfoProvider
{
    string? DatabaseId { get; }
}
