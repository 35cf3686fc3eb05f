namespace Skyline.World.Cars;

/// <summary>The side of the road that a car keeps to.</summary>
public enum PreferredLane
{
    Left,
    Right,
    Both,
}
