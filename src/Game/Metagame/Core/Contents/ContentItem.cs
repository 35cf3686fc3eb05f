using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>A content as it is handed out or shown.</summary>
public sealed class ContentItem
{
    public ContentItem(IContent content, Rarity rarity, bool hideByDefault = true)
    {
        AssertUtils.NotNull(content, nameof(content));
        Content = content;
        Rarity = rarity;
        IsHide = hideByDefault;
    }

    private ContentItem() => Content = null!;

    public IContent Content { get; private set; }

    public Rarity Rarity { get; private set; }

    /// <summary>Whether the item is shown covered until it is revealed.</summary>
    public bool IsHide { get; set; }

    public ContentItem Clone() => new(Content.Clone(), Rarity, IsHide);
}
