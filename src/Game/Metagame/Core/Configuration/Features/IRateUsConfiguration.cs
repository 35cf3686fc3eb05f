namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads when the player is asked to rate the game.</summary>
public interface IRateUsConfiguration
{
    bool ShowOncePerSession { get; }

    bool DoNotBlockAds { get; }

    bool ShouldShowAfterLevel(int level);
}
