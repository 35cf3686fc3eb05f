namespace Skyline.Utilities.Lighting;

/// <summary>The time of day that a palette shows.</summary>
public enum TimeState
{
    Dawning = 0,
    Morning = 1,
    Day = 2,
    Sunset = 3,
    Evening = 4,
    Night = 5,
}
