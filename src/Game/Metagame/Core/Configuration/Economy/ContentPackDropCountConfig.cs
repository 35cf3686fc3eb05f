namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A weighted choice of how many items a pack gives.</summary>
public sealed class ContentPackDropCountConfig
{
    public int Count { get; set; }

    public int Weight { get; set; }
}
