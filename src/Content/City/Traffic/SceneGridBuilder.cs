using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;
using Skyline.World.Crowd;
using Skyline.World.Roads;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects;

namespace Skyline.Content.City.Traffic;

/// <summary>Builds the roads, the pedestrians' waypoints and the grid whose spawn segments refer to both.</summary>
public static class SceneGridBuilder
{
    /// <summary>No car appears this near to either end of a lane: on a zebra, or too late to stop for a red light.</summary>
    private const float LaneMargin = 12f;

    public static SceneObject Build(CityPlan plan)
    {
        var root = new SceneObject("Streets");
        var roadSystem = RoadSystemBuilder.Build(plan);
        roadSystem.Object.SetParent(root);
        var roads = plan.Roads.Zip(roadSystem.Roads).ToDictionary();
        var waypoints = WaypointBuilder.Build(plan, root);
        var config = CityStreaming.CreateGrid();
        var planned = plan.Grid.Cells;
        var cells = new IGridCell[planned.GetLength(0), planned.GetLength(1)];
        for (var x = 0; x < cells.GetLength(0); x++)
        {
            for (var z = 0; z < cells.GetLength(1); z++)
            {
                var area = planned[x, z].Area;
                cells[x, z] = new GridCell(new GridCellId($"{x}:{z}"), new Vector3(area.MinX, 0f, area.MinZ), config.CellSize);
                AddLanes(cells[x, z], planned[x, z].Lanes, roads);
                AddWalks(cells[x, z], planned[x, z].Walks.Where(span => !CrossesStreet(plan, span)), waypoints);
            }
        }

        root.Add(new SceneGridInitializer(new SceneGrid(cells, config.CellSize, config.ChunkSize)));
        return root;
    }

    private static void AddLanes(IGridCell cell, IEnumerable<LaneSpan> spans, Dictionary<Carriageway, Road> roads)
    {
        foreach (var span in spans)
        {
            var road = roads[span.Road];
            var margin = LaneMargin / road.Lanes[span.Lane].Length;
            var range = new Vector2(MathF.Max(span.From, margin), MathF.Min(span.To, 1f - margin));
            if (range.X < range.Y)
            {
                cell.AddSpawnSegment(SceneGridUtility.CarDynamicObjectGroup, new CarSpawnAreaSegment(road, span.Lane, range));
            }
        }
    }

    /// <summary>Nobody appears on a zebra, where a car may be about to drive.</summary>
    private static bool CrossesStreet(CityPlan plan, WalkSpan span) =>
        plan.BlockAt(span.Start.Position.ToHorizontalVector2()) != plan.BlockAt(span.End.Position.ToHorizontalVector2());

    /// <summary>One segment for each direction, since a new pedestrian always sets out for the segment's end.</summary>
    private static void AddWalks(IGridCell cell, IEnumerable<WalkSpan> spans, Dictionary<Walkway, CityCrowdWaypoint> waypoints)
    {
        foreach (var (start, end, from, to) in spans)
        {
            var group = SceneGridUtility.NpcDynamicObjectGroup;
            cell.AddSpawnSegment(group, new NpcSpawnAreaSegment(waypoints[start], waypoints[end], new Vector2(from, to)));
            cell.AddSpawnSegment(group, new NpcSpawnAreaSegment(waypoints[end], waypoints[start], new Vector2(1f - to, 1f - from)));
        }
    }
}
