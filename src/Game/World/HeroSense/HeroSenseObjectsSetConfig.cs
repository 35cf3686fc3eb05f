using Skyline.Engine.Core.Numerics;

namespace Skyline.World.HeroSense;

/// <summary>How one kind of object is highlighted.</summary>
/// <param name="HighlightColor">The outline of a loot box, or the silhouette of a hidden enemy.</param>
/// <param name="LocationTime">Seconds that a loot box stays highlighted.</param>
/// <param name="BorderWidth">The outline's width.</param>
public sealed record HeroSenseObjectConfig(Color HighlightColor, float LocationTime = 0f, float BorderWidth = 0f);

/// <summary>The highlight of each kind of object.</summary>
public sealed record HeroSenseObjectsSetConfig(IReadOnlyDictionary<HeroSenseObjectType, HeroSenseObjectConfig> Items)
{
    public HeroSenseObjectConfig GetHighlightConfig(HeroSenseObjectType type) => Items[type];
}
