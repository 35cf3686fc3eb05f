using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Collections;

/// <summary>Picks elements by level or at random.</summary>
public static class IEnumerableExtensions
{
    /// <summary>The index of the first element that fits; -1 if there is none.</summary>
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

    /// <summary>The element of a level from 0 on, beginning anew after the last.</summary>
    public static T GetLoopedElement<T>(this IReadOnlyList<T> dataset, int levelNumber)
    {
        AssertUtils.NotNull(dataset, nameof(dataset));
        AssertUtils.Greater(dataset.Count, "dataset count", 0, "zero");

        return dataset[levelNumber % dataset.Count];
    }

    /// <summary>The element of a level from 1 on: first those of the first pass, then over and over those that repeat.</summary>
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

    /// <summary>Any element, each as likely; nothing of an empty collection.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(randomService, nameof(randomService));

        var elements = AsList(collection);
        return elements.Count == 0 ? default : elements[randomService.Range(0, elements.Count)];
    }

    /// <summary>Any element that fits, each as likely; nothing where none does.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, Func<T, bool> selector, IRandomService randomService)
    {
        AssertUtils.NotNull(collection, nameof(collection));
        AssertUtils.NotNull(selector, nameof(selector));

        return collection.Where(selector).SelectRandom(randomService);
    }

    /// <summary>So many different elements in the order they were drawn; the collection itself if it has no more.</summary>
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

    /// <summary>One element, each as likely as its weight says.</summary>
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

    /// <summary>So many elements drawn by weight, none of them twice; all that have a weight, if they are no more.</summary>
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

    /// <summary>The elements in a new order; the collection stays as it is.</summary>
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
