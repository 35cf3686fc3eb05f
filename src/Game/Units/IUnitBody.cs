namespace Skyline.Units;

/// <summary>Where a character is in the world, and how it moves there.</summary>
public interface IUnitBody
{
    /// <summary>Makes the body fall faster for so many seconds, up to its own limit; only while gravity is switched on for it.</summary>
    void ApplyGravity(float deltaTime);
}
