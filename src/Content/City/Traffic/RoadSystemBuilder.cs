using Skyline.Content.City.Planning;
using Skyline.Engine.Scenes;
using Skyline.World.Roads;

namespace Skyline.Content.City.Traffic;

/// <summary>Builds the road graph from the city's plan.</summary>
public static class RoadSystemBuilder
{
    /// <summary>Its roads are in the order of the plan's.</summary>
    public static RoadSystem Build(CityPlan plan)
    {
        var roads = plan.Roads.ToDictionary(road => road, road =>
            new Road($"{road}", [.. road.Lanes.Select(LaneOf)], LaneOf(road.Roadside)));
        return new SceneObject("Roads").Add(new RoadSystem(
            [.. plan.Roads.Select(road => roads[road])],
            [.. plan.Roads.Select(road => new RoadConnector(roads[road], [.. road.Exits.Select(exit => roads[exit])]))]));
    }

    private static RoadLane LaneOf(Lane lane) => new(lane.Input, lane.Output);
}
