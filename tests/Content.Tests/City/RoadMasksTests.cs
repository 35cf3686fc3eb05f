using Skyline.Content.City.Traffic;

namespace Skyline.Content.Tests.City;

public sealed class RoadMasksTests
{
    [Fact]
    public void No_open_lane_is_a_dead_end_or_on_a_bridge_and_no_two_merge_on_one_green()
    {
        var roads = RoadMasks.CityRoads();
        var mask = RoadMasks.WithinDistricts(roads);
        var open = roads.Where((_, i) => mask.RoadsMask[i].AnyLaneAvailable).ToHashSet();
        var connections = (
            from road in roads.Index()
            from exit in road.Item.Exits.Index()
            where open.Contains(road.Item) && open.Contains(exit.Item)
            from flag in mask.ConnectorMask[road.Index].RoadLanesConnectionMasks[exit.Index].LaneConnectionMasks.Index()
            where flag.Item
            select (From: (Road: road.Item, Lane: flag.Index / exit.Item.Lanes.Count), To: (exit.Item, flag.Index % exit.Item.Lanes.Count)))
            .ToList();

        Assert.DoesNotContain(open, road => road.Street.IsBridge);
        Assert.Equal(open.Sum(road => road.Lanes.Count), connections.DistinctBy(way => way.From).Count());
        Assert.Distinct(connections.Select(way => (way.To, way.From.Road.Street.IsAlongX)));
    }
}
