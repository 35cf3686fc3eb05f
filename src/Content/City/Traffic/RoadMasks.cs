using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.World.Roads;

namespace Skyline.Content.City.Traffic;

/// <summary>Masks over the city's roads, in the order of <see cref="CityPlan.Roads"/>.</summary>
public static class RoadMasks
{
    /// <summary>
    /// Each district is a network of its own, because a wall may stand across the bridges. Cars only watch what is right in front of
    /// them, so no connection crosses or joins another that has green.
    /// </summary>
    public static RoadSystemMask WithinDistricts(IReadOnlyList<Carriageway> roads) => Create(roads, IsOnLand, IsSafe);

    /// <summary>Only these roads are open, and every turn between them: for a mission's route.</summary>
    public static RoadSystemMask Route(IReadOnlyList<Carriageway> roads, Func<Carriageway, bool> isOnRoute) =>
        Create(roads, isOnRoute, static (_, lane, next, nextLane) => nextLane == Math.Min(lane, next.Lanes.Count - 1));

    /// <summary>The city's roads without the rest of its plan, which takes far longer to make.</summary>
    public static IReadOnlyList<Carriageway> CityRoads() => Carriageway.AllOf(new StreetGrid().Streets);

    private static RoadSystemMask Create(
        IReadOnlyList<Carriageway> roads, Func<Carriageway, bool> isOpen, Func<Carriageway, int, Carriageway, int, bool> connects) => new(
        [.. roads.Select(road => new RoadMask([.. road.Lanes.Select(_ => isOpen(road))]))],
        [
            .. roads.Select(road => new RoadConnectorMask([.. road.Exits.Select(next => new RoadLanesConnectionMask(
            [
                .. from lane in Enumerable.Range(0, road.Lanes.Count)
                   from nextLane in Enumerable.Range(0, next.Lanes.Count)
                   select connects(road, lane, next, nextLane),
            ]))])),
        ]);

    private static bool IsOnLand(Carriageway road) => !road.Street.IsBridge;

    private static bool IsSafe(Carriageway road, int lane, Carriageway next, int nextLane)
    {
        var (last, nextLast) = (road.Lanes.Count - 1, next.Lanes.Count - 1);
        var exits = road.Exits.Where(IsOnLand).ToList();
        if (exits.Count == 1)
        {
            return nextLane == Math.Min(lane, nextLast);
        }

        return Turn(road, next) switch
        {
            > 0 => lane == last && nextLane == nextLast,

            // Left only where the road ends, as nothing comes the other way there.
            < 0 => lane == 0 && nextLane == 0 && exits.TrueForAll(exit => Turn(road, exit) != 0),
            _ => nextLane == lane,
        };
    }

    /// <summary>Positive to the right, 0 straight on.</summary>
    private static int Turn(Carriageway road, Carriageway next) =>
        (int)MathF.Round(Maths.SignedAngle(DirectionOf(road), DirectionOf(next), Maths.Up) / 90f);

    private static Vector3 DirectionOf(Carriageway road) => road.Roadside.Output - road.Roadside.Input;
}
