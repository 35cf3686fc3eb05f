namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>When the player is asked to rate the game.</summary>
public sealed class RateUsConfig
{
    public bool ShowOncePerSession { get; set; }

    /// <summary>The campaign levels after which the request may come.</summary>
    public List<int> Levels { get; set; } = [];

    /// <summary>Changes nothing.</summary>
    public bool DoNotBlockAds { get; set; }
}
