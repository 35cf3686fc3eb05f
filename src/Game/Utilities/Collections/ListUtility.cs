using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Collections;

/// <summary>Changes lists in place.</summary>
public static class ListUtility
{
    public static void Shuffle<T>(IList<T> list) => Shuffle(list, RandomServiceProvider.GetGlobal());

    /// <summary>Rotates the list: each step brings the last element to the front.</summary>
    public static void MoveForward<T>(IList<T> list, int steps)
    {
        for (var step = 0; step < steps; step++)
        {
            var last = list[^1];
            list.RemoveAt(list.Count - 1);
            list.Insert(0, last);
        }
    }

    public static bool HasIndex<T>(IReadOnlyCollection<T> list, int index) => index >= 0 && index < list.Count;

    public static void DisposeAndClear<T>(ICollection<T> list) where T : IDisposable
    {
        foreach (var item in list)
        {
            item.Dispose();
        }

        list.Clear();
    }

    internal static void Shuffle<T>(IList<T> list, IRandomService randomService)
    {
        for (var rest = list.Count; rest > 1; rest--)
        {
            var chosen = randomService.Range(0, rest);
            (list[rest - 1], list[chosen]) = (list[chosen], list[rest - 1]);
        }
    }
}
