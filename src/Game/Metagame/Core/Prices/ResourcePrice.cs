/*
 * Holds the resources to be paid, where an empty array means free.
 */
using Skyline.Metagame.Core.Resources;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Prices;

/// <summary>A price paid with resources.</summary>
public sealed class ResourcePrice : IPrice
{
    public static readonly ResourcePrice Zero = new([]);

    public ResourcePrice(IResource[] resources)
    {
        AssertUtils.NotNull(resources, nameof(resources));
        // The array isn't copied, so later changes to it by the caller alter this price.
        Resources = resources;
    }

    public IResource[] Resources { get; private set; }

    /// <summary>
    /// Counts entries, not amounts: one resource with amount 0 already makes this false.
    /// </summary>
    public bool IsZero => Resources.Length == 0;

    /// <summary>
    /// Returns the first match, or null if there is none.
    /// </summary>
    public T? FindResource<T>()
        where T : class, IResource
    {
        foreach (var resource in Resources)
        {
            if (resource is T found)
            {
                return found;
            }
        }

        return null;
    }
}
