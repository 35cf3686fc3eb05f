using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Collections;

/// <summary>Picks elements at random.</summary>
public static class IEnumerableExtensions
{
    /// <summary>Any element, each as likely; nothing of an empty collection.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = collection as IReadOnlyList<T> ?? [.. collection];
        return elements.Count == 0 ? default : elements[randomService.Range(0, elements.Count)];
    }

    /// <summary>One element, each as likely as its weight says.</summary>
    public static T? SelectWeightedRandom<T>(this IEnumerable<T> collection, Func<T, int> weightSelector, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(weightSelector, nameof(weightSelector));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = collection as IReadOnlyList<T> ?? [.. collection];
        if (elements.Count == 0)
        {
            throw new InvalidOperationException("The collection is empty");
        }

        var total = elements.Sum(weightSelector);
        if (total == 0)
        {
            throw new InvalidOperationException("The total weight of items is 0");
        }

        var drawn = randomService.Range(0, total);
        foreach (var element in elements)
        {
            var weight = weightSelector(element);
            if (drawn < weight)
            {
                return element;
            }

            drawn -= weight;
        }

        return default;
    }
}
