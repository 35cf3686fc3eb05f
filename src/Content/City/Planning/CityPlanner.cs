using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Generates the city plan; the same seed gives the same city.</summary>
public sealed class CityPlanner
{
    private readonly Random _random;
    private readonly LotDivider _divider;
    private readonly BuildingPlanner _builder;
    private readonly int _seed;
    private readonly List<Block> _blocks = [];

    private CityPlanner(int seed)
    {
        _seed = seed;
        _random = new Random(seed);
        _divider = new LotDivider(_random);
        _builder = new BuildingPlanner(_random);
    }

    public static CityPlan Generate(int seed = 4) => new CityPlanner(seed).Generate();

    private CityPlan Generate()
    {
        var grid = new StreetGrid();
        foreach (var (area, pavement, index, isWest) in grid.Blocks())
        {
            var district = isWest ? District.Business : District.Chinatown;
            var (name, use) = index < 0
                ? ($"{district} block", BlockUse.Buildings)
                : (CityLayout.Places[index].Name, CityLayout.Places[index].Use);
            Add(name, district, use, area, area.Shrunk(pavement));
        }

        var land = Land();
        AddPromenades(land);
        _blocks.ForEach(_divider.Divide);
        var buildings = _blocks.SelectMany(static b => b.Lots).Where(static l => l.Use == LotUse.Building).Select(_builder.Plan).ToList();
        List<Prop> props =
        [
            new Prop(PropKind.Lighthouse, new Vector3(land[0].MinX, 0f, land[0].MinZ), 0f),
            new Prop(PropKind.Lighthouse, new Vector3(land[1].MaxX, 0f, land[1].MaxZ), 0f),
            .. new StreetPropPlanner(_random).Plan(grid.Streets), .. new OpenSpacePlanner(_random).Plan(_blocks),
            .. new StorefrontPlanner(_random).Plan(buildings), .. new RoofPropPlanner(_random).Plan(buildings),
        ];
        var houses = new BuildingIndex(buildings);
        var masts = StreetPropPlanner.PlanMasts(grid.Streets, houses).ToList();
        props = [.. props.Select(p => p.Kind == PropKind.Pavilion ? ClearOf(masts, p) : p), .. PostsFor(props, houses), .. masts];
        var clearings = _blocks.Where(SpawnLocationFinder.HasName).Select(SpawnLocationFinder.ClearingOf).ToList();
        props.RemoveAll(p => IsClutter(p) && clearings.Exists(c => c.Contains(new Vector2(p.Position.X, p.Position.Z))));
        props.AddRange([.. props.Where(static p => p.Kind == PropKind.Stall).SelectMany(OpenSpacePlanner.PeopleAt)]);
        var arenas = Arena.Find(_blocks, buildings).ToList();
        props.RemoveAll(p => arenas.Exists(arena => arena.IsBlockedBy(p)));
        props = [.. props, .. arenas.Where(static arena => arena.Height > 0f).SelectMany(arena => RoofArenaPlanner.Plan(arena, props))];
        // Traffic pulls over onto the roadside, so few cars stay parked there, and none near a mission's place.
        props.RemoveAll(p => p.Kind is PropKind.Car or PropKind.Van
            && (p.Variant % 6 != 0 || arenas.Exists(arena => arena.Area.DistanceTo(new Vector2(p.Position.X, p.Position.Z)) < 50f)));
        return new CityPlan(_seed, grid, land, _blocks, buildings, props, arenas);
    }

    /// <summary>Shrinks a pavilion until no mast pierces its eaves.</summary>
    private static Prop ClearOf(List<Prop> masts, Prop pavilion)
    {
        const float gap = 0.3f;
        var back = Maths.Euler(0f, -pavilion.Heading, 0f);
        var room = masts.Select(mast => Vector3.Abs(Vector3.Transform(mast.Position - pavilion.Position, back)))
            .Min(static offset => MathF.Max(offset.X - gap, (offset.Z - gap) / PropCollider.PavilionDepth));
        return pavilion with { Size = MathF.Min(pavilion.Size, room / PropCollider.PavilionEaves) };
    }

    private static IEnumerable<Prop> PostsFor(List<Prop> props, BuildingIndex houses) =>
        from lanterns in props
        where lanterns.Kind == PropKind.Lanterns
        from side in new[] { -0.5f, 0.5f }
        let end = lanterns.Position + (lanterns.Heading == 0f ? Vector3.UnitX : Vector3.UnitZ) * side * lanterns.Size
        where !houses.Near(new Vector2(end.X, end.Z), 1f).Any()
        select new Prop(PropKind.LanternPost, end with { Y = 0f }, 0f, end.Y);

    private static bool IsClutter(Prop prop) => prop.Kind is PropKind.Tree or PropKind.Cherry or PropKind.Poplar or PropKind.Flowers
        or PropKind.Bench or PropKind.Planter or PropKind.Cafe or PropKind.Kiosk or PropKind.Stall or PropKind.Van or PropKind.Car;

    private static Area[] Land()
    {
        var (west, east, south, north) = (
            CityLayout.Columns[0], CityLayout.Columns[^1], CityLayout.Rows[0], CityLayout.Rows[^1]);
        var (westQuay, eastQuay) = (CityLayout.Columns[CityLayout.WestQuay], CityLayout.Columns[CityLayout.WestQuay + 1]);
        var whole = new Area(
            west.X - Reach(west.Profile), south.Z - Reach(south.West), east.X + Reach(east.Profile), north.Z + Reach(north.West));
        return [whole with { MaxX = westQuay.X + Reach(westQuay.Profile) }, whole with { MinX = eastQuay.X - Reach(eastQuay.Profile) }];

        static float Reach(StreetProfile profile) => profile.RoadWidth * 0.5f + CityLayout.PromenadeWidth;
    }

    /// <summary>Strips along all shores; beside the canal they end at the bridges.</summary>
    private void AddPromenades(Area[] land)
    {
        const float width = CityLayout.PromenadeWidth;
        foreach (var (side, district) in new[] { (land[0], District.Business), (land[1], District.Chinatown) })
        {
            var isWest = district == District.Business;
            AddPromenade("South promenade", side with { MaxZ = side.MinZ + width });
            AddPromenade("North promenade", side with { MinZ = side.MaxZ - width });
            var seaside = isWest ? side with { MaxX = side.MinX + width } : side with { MinX = side.MaxX - width };
            AddPromenade(isWest ? "West promenade" : "East promenade", seaside with { MinZ = side.MinZ + width, MaxZ = side.MaxZ - width });
            var quay = isWest ? side with { MinX = side.MaxX - width } : side with { MaxX = side.MinX + width };
            var bridges = CityLayout.Rows.Where(static r => r.HasBridge).ToArray();
            for (var i = 1; i < bridges.Length; i++)
            {
                AddPromenade("Canal promenade", quay with
                {
                    MinZ = bridges[i - 1].Z + bridges[i - 1].West.RoadWidth * 0.5f,
                    MaxZ = bridges[i].Z - bridges[i].West.RoadWidth * 0.5f,
                });
            }

            void AddPromenade(string name, Area area) => Add(name, district, BlockUse.Promenade, area, area);
        }
    }

    private void Add(string name, District district, BlockUse use, Area area, Area inner) =>
        _blocks.Add(new Block(_blocks.Count, name, district, use, area, inner));
}
