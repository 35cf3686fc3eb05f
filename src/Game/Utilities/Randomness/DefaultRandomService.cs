using System.Numerics;

namespace Skyline.Utilities.Randomness;

/// <inheritdoc cref="IRandomService"/>
public sealed class DefaultRandomService(int seed) : IRandomService
{
    private readonly Random _random = new(seed);

    public float Value() => (float)_random.NextDouble();

    public Vector2 InsideUnitCircle() => new(Signed(), Signed());

    public Vector3 InsideUnitSphere() => new(Signed(), Signed(), Signed());

    public int Range(int minValue, int maxValue) => _random.Range(minValue, maxValue);

    public double Range(double minValue, double maxValue) => _random.Range(minValue, maxValue);

    public float Range(float minValue, float maxValue) => (float)Range((double)minValue, maxValue);

    public bool CheckChance(double chance) => _random.CheckChance(chance);

    public bool CheckChanceInPercents(int chance) => _random.CheckChanceInPercents(chance);

    private float Signed() => (float)(2 * _random.NextDouble() - 1);
}
