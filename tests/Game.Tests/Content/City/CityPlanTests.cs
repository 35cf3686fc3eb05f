using System.Numerics;
using Skyline.Content.City.Planning;

namespace Skyline.Tests.Content.City;

public sealed class CityPlanTests
{
    private static readonly CityPlan Plan = CityPlanner.Make();

    [Fact]
    public void Every_spot_of_the_land_is_part_of_one_street_crossing_or_block_and_every_spot_of_a_block_has_a_use()
    {
        Area[] ground = [.. Plan.Blocks.Select(b => b.Area), .. Plan.Crossings.Select(c => c.Area), .. Plan.Streets.Select(s => s.Roadway)];
        foreach (var land in Plan.Land)
        {
            for (var x = land.MinX + 0.5f; x < land.MaxX; x += 3f)
            {
                for (var z = land.MinZ + 0.5f; z < land.MaxZ; z += 3f)
                {
                    var spot = new Vector2(x, z);
                    Assert.True(ground.Count(a => a.Contains(spot)) == 1, $"{spot} belongs to {ground.Count(a => a.Contains(spot))} pieces of ground");
                    if (Plan.BlockAt(spot) is { } block && block.Inner.Contains(spot))
                    {
                        Assert.True(block.Lots.Count(l => l.Area.Contains(spot)) == 1, $"{spot} in {block}");
                    }
                }
            }
        }
    }

    [Fact]
    public void Every_lot_for_a_building_has_one() => Assert.Equal(
        Plan.Blocks.SelectMany(b => b.Lots).Where(l => l.Use == LotUse.Building), Plan.Buildings.Select(b => b.Lot));

    [Fact]
    public void Every_street_has_a_way_out_at_both_ends_and_all_are_joined()
    {
        Assert.All(Plan.Crossings, c => Assert.True(c.Arms.Count > 1, $"{c} is a dead end"));
        var reached = new HashSet<Crossing>();
        var open = new Queue<Crossing>([Plan.Crossings[0]]);
        while (open.TryDequeue(out var crossing))
        {
            if (reached.Add(crossing))
            {
                foreach (var street in crossing.Arms)
                {
                    open.Enqueue(street.From == crossing ? street.To : street.From);
                }
            }
        }

        Assert.Equal(Plan.Crossings.Count, reached.Count);
    }

    [Fact]
    public void A_seed_gives_the_same_city_every_time()
    {
        static string Describe(CityPlan plan) => string.Join('\n', plan.Buildings.Select(b => $"{b.Kind} {b.Lot.Area} {string.Join(' ', b.Volumes)}"));
        Assert.Equal(Describe(Plan), Describe(CityPlanner.Make()));
        Assert.NotEqual(Describe(Plan), Describe(CityPlanner.Make(5)));
    }
}
