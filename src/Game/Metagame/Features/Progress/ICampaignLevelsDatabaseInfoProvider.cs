namespace Skyline.Metagame.Features.Progress;

/// <summary>Tells which collection of missions the player's campaign uses.</summary>
public interface ICampaignLevelsDatabaseInfoProvider
{
    string? DatabaseId { get; }
}
