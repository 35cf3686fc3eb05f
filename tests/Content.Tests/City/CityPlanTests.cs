using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.Tests.City;

public sealed class CityPlanTests
{
    private static readonly CityPlan Plan = CityPlanner.Generate();

    [Fact]
    public void Every_spot_of_the_land_is_either_built_on_or_part_of_one_walking_area()
    {
        foreach (var land in Plan.Land)
        {
            for (var x = land.MinX + 0.5f; x < land.MaxX; x += 3f)
            {
                for (var z = land.MinZ + 0.5f; z < land.MaxZ; z += 3f)
                {
                    var spot = new Vector2(x, z);
                    var pieces = Plan.WalkingAreas.Count(a => a.Area.Contains(spot)) + (Plan.HeightAt(spot) > 0f ? 1 : 0);
                    Assert.True(pieces == 1, $"{spot} in {Plan.BlockAt(spot)} belongs to {pieces} pieces of ground");
                }
            }
        }
    }

    [Fact]
    public void Every_lot_for_a_building_has_one() => Assert.Equal(
        Plan.Blocks.SelectMany(b => b.Lots).Where(l => l.Use == LotUse.Building), Plan.Buildings.Select(b => b.Lot));

    [Fact]
    public void Fire_stairs_end_where_their_wall_does() => Assert.All(Plan.Props.Where(static p => p.Kind == PropKind.FireStairs), stairs =>
    {
        var turn = Maths.Euler(0f, stairs.Heading, 0f);
        Assert.All([-2.4f, 2.4f], side =>
        {
            var behind = stairs.Position + Vector3.Transform(new Vector3(side, 0f, -0.5f), turn);
            Assert.True(Plan.HeightAt(behind.ToHorizontalVector2()) >= stairs.Position.Y + stairs.Size - 0.01f, $"{stairs}");
        });
    });

    [Fact]
    public void Every_street_has_a_way_out_at_both_ends_and_all_are_joined()
    {
        Assert.All(Plan.Crossings, c => Assert.True(c.Arms.Count > 1, $"{c} is a dead end"));
        Assert.Equal(Plan.Crossings.Count, Reach(Plan.Crossings[0], c => c.Arms.Select(s => s.From == c ? s.To : s.From)).Count);
    }

    [Fact]
    public void A_seed_gives_the_same_city_every_time()
    {
        static string Describe(CityPlan plan) =>
            string.Join('\n', plan.Buildings.Select(b => $"{b.Kind} {b.Lot.Area} {string.Join(' ', b.Volumes)}"));
        Assert.Equal(Describe(Plan), Describe(CityPlanner.Generate()));
        Assert.NotEqual(Describe(Plan), Describe(CityPlanner.Generate(5)));
    }

    [Fact]
    public void Every_road_leads_on_to_all_others_and_cars_keep_to_the_right()
    {
        Assert.Equal(Plan.Roads.Count, Reach(Plan.Roads[0], r => r.Exits).Count);
        Assert.All(Plan.Roads, road => Assert.All(road.Lanes.Append(road.Roadside), lane =>
        {
            var (from, along) = (lane.Input - road.Street.Roadway.At(0f), lane.Output - lane.Input);
            Assert.True(Vector3.Cross(Vector3.UnitY, along).X * from.X + Vector3.Cross(Vector3.UnitY, along).Z * from.Z > 0f,
                $"{road} drives on the left");
        }));
    }

    [Fact]
    public void Walkers_reach_every_pavement_of_their_own_bank_and_no_other() => Assert.All(
        Plan.Walkways.GroupBy(w => w.Position.X < Plan.Bridges.First().Center.X),
        bank => Assert.True(bank.ToHashSet().SetEquals(Reach(bank.First(), w => w.Next))));

    [Fact]
    public void Every_spawn_location_is_free_and_has_an_anchor_nearby()
    {
        Assert.Equal(Plan.SpawnLocations.Count, Plan.SpawnLocations.DistinctBy(p => p.Id).Count());
        Assert.All(Plan.SpawnLocations, place =>
        {
            Assert.Equal(place.Position.Y, Plan.HeightAt(new Vector2(place.Position.X, place.Position.Z)));
            Assert.True(Plan.Anchors.Any(a => Vector3.Distance(a, place.Position) <= 30f), $"{place} has no anchor");
        });
    }

    [Fact]
    public void Each_district_holds_its_own_blocks_and_none_of_the_other() => Assert.All(Plan.Blocks, block => Assert.Equal(
        [block.District], Enum.GetValues<District>().Where(d => Plan.AreaOf(d).Overlaps(block.Area))));

    [Fact]
    public void Cells_hold_every_lane_and_way_in_pieces_that_lie_in_them()
    {
        var cells = Plan.Grid.Cells.Cast<StreamingCell>().ToArray();
        Assert.All(cells, cell => Assert.All(cell.Lanes, span =>
        {
            var lane = span.Road.Lanes[span.Lane];
            var middle = Vector3.Lerp(lane.Input, lane.Output, (span.From + span.To) * 0.5f);
            Assert.True(cell.Area.Contains(new Vector2(middle.X, middle.Z)), $"{span}");
        }));
        Assert.Equal(Plan.Roads.Count, cells.SelectMany(c => c.Lanes).Select(s => s.Road).Distinct().Count());
        Assert.True(cells.Sum(c => c.Walks.Count) > Plan.Walkways.Count);
    }

    private static HashSet<T> Reach<T>(T start, Func<T, IEnumerable<T>> next) where T : class
    {
        var reached = new HashSet<T>(ReferenceEqualityComparer.Instance);
        var open = new Queue<T>([start]);
        while (open.TryDequeue(out var item))
        {
            if (reached.Add(item))
            {
                next(item).ToList().ForEach(open.Enqueue);
            }
        }

        return reached;
    }
}
