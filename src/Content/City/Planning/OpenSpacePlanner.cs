using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Places props in parks, squares, markets and promenades.</summary>
internal sealed class OpenSpacePlanner(Random random)
{
    private readonly List<Prop> _props = [];

    /// <summary>A keeper behind the stall, and a customer at every other.</summary>
    public static IEnumerable<Prop> PeopleAt(Prop stall)
    {
        yield return At(new Vector3(stall.Variant % 9 * 0.1f - 0.4f, 0f, -1.15f), stall.Heading, stall.Variant);
        if (stall.Variant % 2 == 0)
        {
            yield return At(new Vector3(stall.Variant % 7 * 0.2f - 0.6f, 0f, 1.5f), stall.Heading + 180f, stall.Variant / 2);
        }

        Prop At(Vector3 position, float heading, int who) => new(
            PropKind.Person, stall.Position + Vector3.Transform(position, Maths.Euler(0f, stall.Heading, 0f)), heading, Variant: who);
    }

    public List<Prop> Plan(IEnumerable<Block> blocks)
    {
        foreach (var block in blocks)
        {
            switch (block.Use)
            {
                case BlockUse.Park:
                    PlanPark(block);
                    break;
                case BlockUse.Plaza:
                    PlanSquare(block.Inner);
                    break;
                case BlockUse.Landmark or BlockUse.Temple:
                    Surround(block.Inner, 9f, PropKind.Cherry, PropKind.Planter);
                    Surround(block.Inner.Shrunk(8f), 12f, PropKind.Bench, PropKind.Lamp);
                    break;
                case BlockUse.Market:
                    PlanMarket(block.Inner);
                    break;
                case BlockUse.Promenade:
                    PlanPromenade(block);
                    break;
            }

            foreach (var lot in block.Lots)
            {
                if (lot.Use == LotUse.Alley)
                {
                    PlanAlley(lot.Area, block.District);
                }
            }
        }

        return _props;
    }

    /// <summary>A fountain in a ring of benches, rows of trees around, and a few kiosks and tables.</summary>
    private void PlanSquare(Area area)
    {
        Add(PropKind.Fountain, area.Center, 0f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4f);
            var kind = i % 2 == 0 ? PropKind.Bench : PropKind.Planter;
            Add(kind, area.Center + new Vector2(sin, cos) * 9f, MathF.Round(i * 45f / 90f) * 90f + 180f);
        }

        Surround(area, 8f, PropKind.Poplar, PropKind.Lamp);
        Surround(area.Shrunk(9f), 11f, PropKind.Tree, PropKind.Planter);
        Surround(area.Shrunk(18f), 15f, PropKind.Cafe, PropKind.Kiosk);
        Add(PropKind.ClockTower, area.Center + new Vector2(0f, area.Depth * 0.28f), 0f);
    }

    private void PlanPark(Block block)
    {
        var lawns = block.Lots.Where(static l => l.Use == LotUse.Garden).Select(static l => l.Area).ToArray();
        for (var i = 0; i < lawns.Length; i++)
        {
            var lawn = lawns[i];
            if (i % 7 == 1)
            {
                Add(PropKind.Pond, lawn.Center, random.Next(360), MathF.Min(lawn.Width, lawn.Depth) * 0.5f - 4f);
                Surround(lawn, 14f, PropKind.Cherry, PropKind.Flowers);
            }
            else
            {
                PlantTrees(lawn.Shrunk(2f), block.District == District.Chinatown ? PropKind.Cherry : PropKind.Tree);
            }

            Surround(lawn.Shrunk(-2.6f), 16f, PropKind.Bench, PropKind.Lamp);
        }

        Add(PropKind.Statue, block.Inner.Center, random.Next(4) * 90f);
        if (block.Name == "Linden Park")
        {
            // Where the avenue from the south points at it.
            PutWheel(new Vector2(CityLayout.Columns[4].X, block.Inner.MinZ + 48f));
        }
    }

    /// <summary>The lawn below the wheel is kept free.</summary>
    private void PutWheel(Vector2 position)
    {
        var lawn = Area.Around(position, FerrisWheel.Radius * 2f + 8f, 14f);
        _props.RemoveAll(p => lawn.Contains(new Vector2(p.Position.X, p.Position.Z)));
        Add(PropKind.Wheel, position, 0f);
    }

    /// <summary>Scattered, but never into each other; some ground stays open.</summary>
    private void PlantTrees(Area lawn, PropKind usual)
    {
        const float distance = 9f;
        for (var x = lawn.MinX; x < lawn.MaxX - distance; x += distance)
        {
            for (var z = lawn.MinZ; z < lawn.MaxZ - distance; z += distance)
            {
                if (random.NextSingle() < 0.6f)
                {
                    var position = new Vector2(x, z) + new Vector2(2f + random.NextSingle() * 5f, 2f + random.NextSingle() * 5f);
                    var kind = random.NextSingle() switch { < 0.2f => PropKind.Flowers, < 0.38f => PropKind.Poplar, _ => usual };
                    Add(kind, position, random.Next(360), 1.05f + random.NextSingle() * 0.7f);
                }
            }
        }
    }

    private void PlanMarket(Area area)
    {
        for (var z = area.MinZ + 6f; z < area.MaxZ - 4f; z += 7f)
        {
            for (var x = area.MinX + 4f; x < area.MaxX - 3f; x += 4.2f)
            {
                if (random.NextSingle() < 0.75f)
                {
                    Add(PropKind.Stall, new Vector2(x, z), random.Next(2) * 180f);
                }
            }

            _props.Add(new Prop(PropKind.Lanterns, new Vector3(area.Center.X, 7.6f, z + 3.5f), 0f, area.Width));
        }
    }

    private void PlanAlley(Area alley, District district)
    {
        var isAlongX = alley.Width > alley.Depth;
        var length = MathF.Max(alley.Width, alley.Depth);
        for (var distance = 6f; distance < length - 4f; distance += 9f)
        {
            var position = isAlongX ? new Vector2(alley.MinX + distance, alley.Center.Y)
                : new Vector2(alley.Center.X, alley.MinZ + distance);
            if (district == District.Chinatown)
            {
                var width = MathF.Min(alley.Width, alley.Depth);
                _props.Add(new Prop(PropKind.Lanterns, new Vector3(position.X, 5.6f, position.Y), isAlongX ? 90f : 0f, width));
                continue;
            }

            var toWall = (isAlongX ? Vector2.UnitY : Vector2.UnitX) * 2.5f;
            Add((int)(distance / 9f) % 2 == 0 ? PropKind.Lamp : PropKind.Bin, position - toWall, isAlongX ? 0f : 90f);
        }
    }

    private void PlanPromenade(Block block)
    {
        var area = block.Area;
        var isAlongX = area.Width > area.Depth;
        var length = MathF.Max(area.Width, area.Depth);
        PropKind[] kinds = [PropKind.Lamp, block.District == District.Business ? PropKind.Tree : PropKind.Cherry, PropKind.Bench];
        for (var distance = 10f; distance < length - 8f; distance += 12f)
        {
            if (block.Name == "Canal promenade" && random.NextSingle() < 0.16f)
            {
                var side = block.District == District.Business ? 1f : -1f;
                _props.Add(new Prop(PropKind.Boat,
                    new Vector3(area.Center.X + side * 12f, CityPlan.WaterHeight - 0.4f, area.MinZ + distance),
                    random.Next(2) * 180f, 1f, random.Next(1000)));
            }

            // Keep the middle clear for pedestrians.
            var position = isAlongX ? new Vector2(area.MinX + distance, area.MinZ + 1.5f)
                : new Vector2(area.MinX + 1.5f, area.MinZ + distance);
            Add(kinds[(int)(distance / 12f) % kinds.Length], position, isAlongX ? 0f : 90f);
        }
    }

    /// <summary>Places inward-facing props along the four sides, alternating two kinds.</summary>
    private void Surround(Area area, float distance, PropKind first, PropKind second)
    {
        var edge = area.Shrunk(2f);
        foreach (var (from, to, heading) in new[]
        {
            (new Vector2(edge.MinX, edge.MinZ), new Vector2(edge.MaxX, edge.MinZ), 0f),
            (new Vector2(edge.MaxX, edge.MinZ), new Vector2(edge.MaxX, edge.MaxZ), -90f),
            (new Vector2(edge.MaxX, edge.MaxZ), new Vector2(edge.MinX, edge.MaxZ), 180f),
            (new Vector2(edge.MinX, edge.MaxZ), new Vector2(edge.MinX, edge.MinZ), 90f),
        })
        {
            var count = (int)(Vector2.Distance(from, to) / distance);
            for (var i = 0; i < count; i++)
            {
                Add(i % 2 == 0 ? first : second, Vector2.Lerp(from, to, (i + 0.5f) / count), heading);
            }
        }
    }

    private void Add(PropKind kind, Vector2 position, float heading, float size = 1f) =>
        _props.Add(new Prop(kind, new Vector3(position.X, 0f, position.Y), heading, size, random.Next(1000)));
}
