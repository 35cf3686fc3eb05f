namespace Skyline.Utilities.Randomness;

/// <summary>The methods of <see cref="IRandomService"/> for a plain generator.</summary>
public static class RandomExtensions
{
    public static int Range(this Random random, int minValue, int maxValue) => random.Next(minValue, maxValue);

    public static double Range(this Random random, double minValue, double maxValue) =>
        minValue + (maxValue - minValue) * random.NextDouble();

    public static bool CheckChance(this Random random, double chance) => random.NextDouble() < chance;

    public static bool CheckChanceInPercents(this Random random, int chance) => random.Next(100) < chance;
}
