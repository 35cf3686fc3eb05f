using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The contents of one rarity in a pack.</summary>
public sealed class ContentPackDropConfig
{
    public Rarity Rarity { get; set; }

    public List<ContentDropData> ContentDrop { get; set; } = [];
}
