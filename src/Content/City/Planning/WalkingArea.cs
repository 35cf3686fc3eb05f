namespace Skyline.Content.City.Planning;

/// <summary>A walkable rectangle: pavement, square, lawn, alley or roadway. No two overlap.</summary>
public readonly record struct WalkingArea(Area Area, bool IsRoad)
{
    /// <summary>All open ground of the land and its bridges, without gaps between the pieces.</summary>
    internal static IEnumerable<WalkingArea> Of(CityPlan plan)
    {
        foreach (var street in plan.Streets)
        {
            yield return new WalkingArea(street.Roadway, IsRoad: true);
        }

        foreach (var crossing in plan.Crossings)
        {
            yield return new WalkingArea(crossing.Area, IsRoad: true);
        }

        foreach (var block in plan.Blocks)
        {
            foreach (var area in PavementsOf(block).Concat(block.Lots.Where(static l => l.Use != LotUse.Building)
                .Select(static l => l.Area)))
            {
                yield return new WalkingArea(area, IsRoad: false);
            }
        }

        foreach (var street in plan.Streets.Where(static s => s.IsBridge))
        {
            var bridge = plan.Bridges.First(b => b.Overlaps(street.Roadway));
            yield return new WalkingArea(bridge with { MaxZ = street.Roadway.MinZ }, IsRoad: false);
            yield return new WalkingArea(bridge with { MinZ = street.Roadway.MaxZ }, IsRoad: false);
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
