/*
 * Ties a content item to a Guid, by which ChestDropResult finds and takes it.
 */
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>One item that an opened chest has dropped.</summary>
public sealed class ChestDropItem
{
    public ChestDropItem(Guid id, ContentItem contentItem)
    {
        AssertUtils.NotNull(contentItem, nameof(contentItem));
        Id = id;
        ContentItem = contentItem;
    }

    /// <summary>
    /// Leaves ContentItem null until the private setter fills it.
    /// </summary>
    private ChestDropItem() => ContentItem = null!;

    public Guid Id { get; private set; }

    public ContentItem ContentItem { get; private set; }
}
