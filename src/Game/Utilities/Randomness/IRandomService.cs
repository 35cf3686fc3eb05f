using System.Numerics;

namespace Skyline.Utilities.Randomness;

/// <summary>A seeded random number generator.</summary>
public interface IRandomService
{
    /// <summary>An integer with an exclusive upper bound; returns the bound if both are equal.</summary>
    int Range(int minValue, int maxValue);

    double Range(double minValue, double maxValue);

    float Range(float minValue, float maxValue);

    /// <summary>True with the given probability, 0..1.</summary>
    bool CheckChance(double chance);

    /// <summary>True with the given probability in percent.</summary>
    bool CheckChanceInPercents(int chance);

    /// <summary>A point of the square from -1 to 1, not of the circle in it.</summary>
    Vector2 InsideUnitCircle();

    /// <summary>A point of the cube from -1 to 1, not of the ball in it.</summary>
    Vector3 InsideUnitSphere();

    /// <summary>A number from 0 to below 1.</summary>
    float Value();
}
