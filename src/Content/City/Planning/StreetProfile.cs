namespace Skyline.Content.City.Planning;

/// <summary>What a street is made of, from its middle to the houses: lanes, a strip for parked cars, the pavement.</summary>
public sealed record StreetProfile(int Lanes, float LaneWidth, float ParkingWidth, float PavementWidth, float MedianWidth = 0f)
{
    public static readonly StreetProfile Avenue = new(2, 3.4f, 2.5f, 5.5f, 1.4f);

    public static readonly StreetProfile Street = new(1, 3.6f, 2.4f, 4.5f);

    /// <summary>Most streets of the old quarter.</summary>
    public static readonly StreetProfile Narrow = new(1, 2.8f, 2f, 2.7f);

    /// <summary>From kerb to kerb.</summary>
    public float RoadWidth => 2f * (Lanes * LaneWidth + ParkingWidth) + MedianWidth;
}
