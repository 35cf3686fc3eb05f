using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Sums up lists of rewards.</summary>
public static class ContentUtils
{
    /// <summary>
    /// All items that are no resources, then each kind of resource once, with its whole amount and the look of its first item.
    /// </summary>
    public static List<ContentItem> AppendItemsByContentType(IEnumerable<ContentItem>? contentSet)
    {
        var items = contentSet?.ToArray() ?? [];
        var result = items.Where(static item => item.Content is not ResourceContent).ToList();
        foreach (var resource in ResourceUtils.AppendResources(items.Select(ResourceOf).OfType<IResource>(), []))
        {
            var first = items.First(item => ResourceOf(item)?.IsMatch(resource) == true);
            result.Add(new ContentItem(new ResourceContent(resource), first.Rarity, first.IsHide));
        }

        return result;
    }

    private static IResource? ResourceOf(ContentItem item) => (item.Content as ResourceContent)?.Resource;
}
