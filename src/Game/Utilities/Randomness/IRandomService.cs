using System.Numerics;

namespace Skyline.Utilities.Randomness;

/// <summary>A source of chance whose whole sequence follows from its seed.</summary>
public interface IRandomService
{
    /// <summary>A whole number below the upper bound; the bound itself where both are equal.</summary>
    int Range(int minValue, int maxValue);

    double Range(double minValue, double maxValue);

    float Range(float minValue, float maxValue);

    /// <summary>True in so many of one case.</summary>
    bool CheckChance(double chance);

    /// <summary>True in so many of a hundred cases.</summary>
    bool CheckChanceInPercents(int chance);

    /// <summary>A point of the square from -1 to 1, not of the circle in it.</summary>
    Vector2 InsideUnitCircle();

    /// <summary>A point of the cube from -1 to 1, not of the ball in it.</summary>
    Vector3 InsideUnitSphere();

    /// <summary>A number from 0 to below 1.</summary>
    float Value();
}
