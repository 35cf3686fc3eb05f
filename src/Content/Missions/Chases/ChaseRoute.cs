using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Traffic;
using Skyline.World.Roads;

namespace Skyline.Content.Missions.Chases;

/// <summary>A clockwise loop of streets, named by its outer columns and rows in the city's layout.</summary>
public sealed record ChaseRoute(int West, int South, int East, int North)
{
    public static readonly ChaseRoute AroundLindenPark = new(3, 6, 5, 8);
    public static readonly ChaseRoute ExchangeAvenues = new(4, 3, 6, 6);
    public static readonly ChaseRoute WestAvenues = new(2, 3, 4, 5);
    public static readonly ChaseRoute NorthAvenues = new(2, 6, 6, 9);

    /// <summary>Through Chinatown, along the south side of its market.</summary>
    public static readonly ChaseRoute PastTheMarket = new(8, 3, 11, 6);

    /// <summary>Up one quay and down the other, so the canal's wall has to be down.</summary>
    public static readonly ChaseRoute TwoBridges = new(7, 6, 8, 9);

    public RoadSystemMask CreateMask()
    {
        Vector2[] corners = [Corner(West, South), Corner(West, North), Corner(East, North), Corner(East, South)];
        var sides = corners.Select((corner, i) => (From: corner, To: corners[(i + 1) % corners.Length])).ToList();
        var roads = RoadMasks.CityRoads();
        var route = roads.Where(road => sides.Exists(side => Follows(road, side.From, side.To))).ToHashSet();
        return route.Count > 0 && route.All(road => road.Exits.Any(route.Contains))
            ? RoadMasks.Route(roads, route.Contains)
            : throw new InvalidOperationException($"{this} is no closed loop of streets.");
    }

    private static Vector2 Corner(int column, int row) => new(CityLayout.Columns[column].X, CityLayout.Rows[row].Z);

    /// <summary>Only a road along the side and in its direction makes the way no longer.</summary>
    private static bool Follows(Carriageway road, Vector2 from, Vector2 to) =>
        Vector2.Distance(from, road.Start.Position) + Vector2.Distance(road.Start.Position, road.End.Position)
        + Vector2.Distance(road.End.Position, to) < Vector2.Distance(from, to) + 1f;
}
