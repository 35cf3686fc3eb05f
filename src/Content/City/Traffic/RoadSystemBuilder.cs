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
        var roads = plan.Roads.ToDictionary(way => way, way => new Road($"{way}", [.. way.Lanes.Select(LaneOf)], LaneOf(way.Roadside)));
        return new SceneObject("Roads").Add(new RoadSystem(
            [.. plan.Roads.Select(way => roads[way])],
            [.. plan.Roads.Select(way => new RoadConnector(roads[way], [.. way.Exits.Select(exit => roads[exit])]))]));
    }

    private static RoadLane LaneOf(Lane lane) => new(lane.Input, lane.Output);
}
