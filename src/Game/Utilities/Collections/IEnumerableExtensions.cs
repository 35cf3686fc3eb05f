using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Collections;

/// <summary>Picks elements by level or at random.</summary>
public static class IEnumerableExtensions
{
    /// <summary>The index of the first match, or -1.</summary>
    public static int FindIndex<T>(this IReadOnlyList<T> collection, Func<T, bool> predicate)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(predicate, nameof(predicate));

        for (var index = 0; index < collection.Count; index++)
        {
            if (predicate(collection[index]))
            {
                return index;
            }
        }

        return -1;
    }

    /// <summary>The element for a zero-based level, wrapping around.</summary>
    public static T GetLoopedElement<T>(this IReadOnlyList<T> dataset, int levelNumber)
    {
        AssertUtils.NotNull(dataset, nameof(dataset));
        AssertUtils.Greater(dataset.Count, "dataset count", 0, "zero");

        return dataset[levelNumber % dataset.Count];
    }

    /// <summary>The element for a one-based level: the first-pass elements, then the repeating ones in a loop.</summary>
    public static T GetElementInLoop<T>(this IEnumerable<T> dataset, int levelNumber, Func<T, LoopType> loopTypeProvider)
    {
        AssertUtils.NotNull(dataset, nameof(dataset));
        AssertUtils.NotNull(loopTypeProvider, nameof(loopTypeProvider));

        var typed = dataset.Select(element => (Element: element, Type: loopTypeProvider(element))).ToArray();
        var firstPass = Array.FindAll(typed, static entry => entry.Type != LoopType.RepeatOnly);
        if (levelNumber <= firstPass.Length)
        {
            return levelNumber > 0
                ? firstPass[levelNumber - 1].Element
                : throw new InvalidOperationException($"Not found element {levelNumber} in dataset");
        }

        var repeated = Array.FindAll(typed, static entry => entry.Type != LoopType.FirstPassOnly);
        var offset = levelNumber - firstPass.Length - 1;
        return repeated.Length > 0
            ? repeated[offset % repeated.Length].Element
            : throw new InvalidOperationException($"Not found element in dataset {repeated.Length} {offset}");
    }

    /// <summary>A uniformly random element, or default if empty.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = AsList(collection);
        return elements.Count == 0 ? default : elements[randomService.Range(0, elements.Count)];
    }

    /// <summary>A uniformly random matching element, or default if there is no match.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, Func<T, bool> selector, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(selector, nameof(selector));

        return collection.Where(selector).SelectRandom(randomService);
    }

    /// <summary>Distinct random elements; the collection itself if it has no more than requested.</summary>
    public static IEnumerable<T> SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService, int count)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = AsList(collection);
        if (count >= elements.Count)
        {
            return collection;
        }

        var drawn = new List<int>();
        while (drawn.Count < count)
        {
            var index = randomService.Range(0, elements.Count);
            if (!drawn.Contains(index))
            {
                drawn.Add(index);
            }
        }

        return drawn.ConvertAll(index => elements[index]);
    }

    /// <summary>A weighted random element.</summary>
    public static T? SelectWeightedRandom<T>(this IEnumerable<T> collection, Func<T, int> weightSelector, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(weightSelector, nameof(weightSelector));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = AsList(collection);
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

    /// <summary>Weighted random elements without repetition; all weighted ones if there are no more than requested.</summary>
    public static List<T> SelectWeightedRandom<T>(
        this IEnumerable<T> collection, Func<T, int> weightSelector, IRandomService randomService, int count)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(weightSelector, nameof(weightSelector));

        var pool = collection.Where(element => weightSelector(element) != 0).ToList();
        if (count >= pool.Count)
        {
            return pool;
        }

        var drawn = new List<T>();
        while (drawn.Count < count)
        {
            var element = pool.SelectWeightedRandom(weightSelector, randomService)!;
            drawn.Add(element);
            pool.Remove(element);
        }

        return drawn;
    }

    /// <summary>A shuffled copy.</summary>
    public static IReadOnlyList<T> Shuffle<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var shuffled = collection.ToArray();
        ListUtility.Shuffle(shuffled, randomService);
        return shuffled;
    }

    private static IReadOnlyList<T> AsList<T>(IEnumerable<T> collection) => collection as IReadOnlyList<T> ?? [.. collection];
}
