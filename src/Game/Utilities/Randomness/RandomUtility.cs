using System.Numerics;

namespace Skyline.Utilities.Randomness;

/// <summary>Random helpers that use the shared gameplay generator.</summary>
public static class RandomUtility
{
    public static T GetRandom<T>(IReadOnlyList<T> arr) => arr[RandomServiceProvider.GetDefault().Range(0, arr.Count)];

    /// <summary>A number between the two parts of a vector.</summary>
    public static float GetRandom(Vector2 vector) => RandomServiceProvider.GetDefault().Range(vector.X, vector.Y);

    /// <summary>Distinct random entries.</summary>
    public static List<T> GetRandomSet<T>(IEnumerable<T> arr, int count)
    {
        var rest = arr.Distinct().ToList();
        var drawn = new List<T>(count);
        while (drawn.Count < count)
        {
            var entry = GetRandom(rest);
            rest.Remove(entry);
            drawn.Add(entry);
        }

        return drawn;
    }

    /// <summary>A weighted random index.</summary>
    public static int GetWeightedRandomIndex(IReadOnlyList<float> weights)
    {
        var threshold = RandomServiceProvider.GetDefault().Range(0.0, 1.0) * weights.Sum();
        var total = 0f;
        for (var index = 0; index < weights.Count; index++)
        {
            total += weights[index];
            if (total >= threshold)
            {
                return index;
            }
        }

        return 0;
    }
}
