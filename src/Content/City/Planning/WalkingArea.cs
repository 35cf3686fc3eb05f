using Skyline.Engine.Navigation;

namespace Skyline.Content.City.Planning;

/// <summary>A walkable rectangle: pavement, square, lawn, alley, crosswalk or roadway. No two overlap.</summary>
public readonly record struct WalkingArea(Area Area, NavAreas Kind)
{
    /// <summary>Pedestrians cross this much of each end of a street.</summary>
    private const float CrosswalkWidth = 3.8f;

    /// <summary>All open ground of the land and its bridges, without gaps between the pieces.</summary>
    internal static IEnumerable<WalkingArea> Of(CityPlan plan)
    {
        foreach (var street in plan.Streets)
        {
            var road = street.Roadway;
            var (first, between, last) = street.IsAlongX
                ? (road with { MaxX = road.MinX + CrosswalkWidth },
                    road with { MinX = road.MinX + CrosswalkWidth, MaxX = road.MaxX - CrosswalkWidth },
                    road with { MinX = road.MaxX - CrosswalkWidth })
                : (road with { MaxZ = road.MinZ + CrosswalkWidth },
                    road with { MinZ = road.MinZ + CrosswalkWidth, MaxZ = road.MaxZ - CrosswalkWidth },
                    road with { MinZ = road.MaxZ - CrosswalkWidth });
            yield return new WalkingArea(first, NavAreas.Crosswalk);
            yield return new WalkingArea(between, NavAreas.Road);
            yield return new WalkingArea(last, NavAreas.Crosswalk);
        }

        foreach (var crossing in plan.Crossings)
        {
            yield return new WalkingArea(crossing.Area, NavAreas.Road);
        }

        foreach (var block in plan.Blocks)
        {
            foreach (var area in PavementsOf(block).Concat(block.Lots.Where(static l => l.Use != LotUse.Building)
                .Select(static l => l.Area)))
            {
                yield return new WalkingArea(area, NavAreas.Walkable);
            }
        }

        foreach (var street in plan.Streets.Where(static s => s.IsBridge))
        {
            var bridge = plan.Bridges.First(b => b.Overlaps(street.Roadway));
            yield return new WalkingArea(bridge with { MaxZ = street.Roadway.MinZ }, NavAreas.Walkable);
            yield return new WalkingArea(bridge with { MinZ = street.Roadway.MaxZ }, NavAreas.Walkable);
        }
    }

    private static IEnumerable<Area> PavementsOf(Block block)
    {
        var (outer, inner) = (block.Area, block.Inner);
        return outer == inner
            ? []
            : [
                outer with { MaxZ = inner.MinZ }, outer with { MinZ = inner.MaxZ },
                inner with { MinX = outer.MinX, MaxX = inner.MinX }, inner with { MinX = inner.MaxX, MaxX = outer.MaxX },
            ];
    }
}
