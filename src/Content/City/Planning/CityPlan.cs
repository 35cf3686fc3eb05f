using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>
/// The whole city as data; visuals, colliders, traffic and pedestrian routes all derive from it. The ground is at height 0.
/// </summary>
public sealed class CityPlan
{
    /// <summary>How far the water reaches beyond the land; there the city ends.</summary>
    public const float WaterReach = 130f;

    /// <summary>Higher than any roof, so that flying heroes stay in the city too.</summary>
    public const float Ceiling = 420f;

    public const float WaterHeight = -2.6f;

    public const float SeabedHeight = -4.2f;

    /// <summary>The width of the slopes that lead out of the water, along every shore.</summary>
    public const float ShoreWidth = 7f;

    public const float BridgeThickness = 0.9f;

    /// <summary>The pavement on each side of a bridge's roadway.</summary>
    public const float BridgePavement = 4f;

    private readonly BuildingIndex _index;
    private readonly Dictionary<Lot, Building> _buildings;

    internal CityPlan(
        int seed, StreetGrid grid, IReadOnlyList<Area> land, IReadOnlyList<Block> blocks, IReadOnlyList<Building> buildings,
        IReadOnlyList<Prop> props, IReadOnlyList<Arena> arenas)
    {
        Seed = seed;
        Streets = grid.Streets;
        Crossings = grid.Crossings;
        Land = land;
        Blocks = blocks;
        Buildings = buildings;
        Props = props;
        Arenas = arenas;
        _index = new BuildingIndex(buildings);
        _buildings = buildings.ToDictionary<Building, Lot>(static b => b.Lot, ReferenceEqualityComparer.Instance);
        Perches =
        [
            .. buildings.SelectMany(b => RoofAnchors.Of(b, _index)).Select(perch => perch with { Position = OnParapet(perch.Position) }),
            .. props.SelectMany(prop => PropAnchors.Of(prop, arenas)),
        ];
        Ledges =
        [
            .. buildings.SelectMany(b => RoofAnchors.LedgesOf(b, _index)).Select(edge => edge with { Position = OnParapet(edge.Position) }),
            .. props.SelectMany(PropAnchors.LedgesOf),
        ];
        SwingVolumes = [.. new SwingVolumeFinder(this, _index).Find()];
        SpawnLocations = [.. SpawnLocationFinder.Find(this)];
        Walkways = new WalkwayPlanner().Plan(this);
        Roads = Carriageway.AllOf(Streets);

        WalkingAreas = [.. WalkingArea.Of(this)];
        Grid = new StreamingGrid(FullArea.Shrunk(WaterReach), Roads, Walkways);
    }

    public int Seed { get; }

    public IReadOnlyList<StreetSection> Streets { get; }

    public IReadOnlyList<Crossing> Crossings { get; }

    /// <summary>The dry ground on both sides of the canal; bridges join its parts.</summary>
    public IReadOnlyList<Area> Land { get; }

    public IReadOnlyList<Block> Blocks { get; }

    public IReadOnlyList<Building> Buildings { get; }

    public IReadOnlyList<Perch> Perches { get; }

    public IReadOnlyList<Ledge> Ledges { get; }

    /// <summary>The centres of all perches.</summary>
    public IEnumerable<Vector3> Anchors => Perches.Select(static perch => perch.Position);

    /// <summary>Volumes where a swing can attach without a wall nearby.</summary>
    public IReadOnlyList<Bounds> SwingVolumes { get; }

    public IReadOnlyList<Arena> Arenas { get; }

    /// <summary>Where missions, heroes and enemies can spawn.</summary>
    public IReadOnlyList<SpawnLocation> SpawnLocations { get; }

    /// <summary>One-way roads, two per street.</summary>
    public IReadOnlyList<Carriageway> Roads { get; }

    /// <summary>Pedestrian waypoints on pavements and crosswalks.</summary>
    public IReadOnlyList<Walkway> Walkways { get; }

    /// <summary>All walkable ground, as adjoining rectangles.</summary>
    public IReadOnlyList<WalkingArea> WalkingAreas { get; }

    /// <summary>The cells in which traffic and pedestrians are streamed around the player.</summary>
    public StreamingGrid Grid { get; }

    /// <summary>Where streets cross the canal, from shore to shore, with their pavements.</summary>
    public IEnumerable<Area> Bridges => Streets.Where(static s => s.IsBridge).Select(s => new Area(
        Land[0].MaxX, s.Roadway.MinZ - BridgePavement, Land[^1].MinX, s.Roadway.MaxZ + BridgePavement));

    /// <summary>Piers where two shores meet at a corner of the land.</summary>
    public IEnumerable<Area> Bastions => Land.SelectMany(static land => new[]
    {
        new Vector2(land.MinX, land.MinZ), new Vector2(land.MaxX, land.MinZ),
        new Vector2(land.MinX, land.MaxZ), new Vector2(land.MaxX, land.MaxZ),
    }).Select(static corner => Area.Around(corner, ShoreWidth * 2f, ShoreWidth * 2f));

    /// <summary>All props, from parked cars to water tanks.</summary>
    public IReadOnlyList<Prop> Props { get; }

    /// <summary>The whole playable area, water included.</summary>
    public Area FullArea => new Area(Land[0].MinX, Land[0].MinZ, Land[^1].MaxX, Land[^1].MaxZ).Shrunk(-WaterReach);

    /// <summary>The two districts meet in the middle of the canal.</summary>
    public Area AreaOf(District district)
    {
        var border = (Land[0].MaxX + Land[^1].MinX) * 0.5f;
        return district == District.Business ? FullArea with { MaxX = border } : FullArea with { MinX = border };
    }

    /// <summary>The roof height at a point; 0 on open ground.</summary>
    public float HeightAt(Vector2 point) => _index.HeightAt(point);

    public Building? BuildingOn(Lot lot) => _buildings.GetValueOrDefault(lot);

    public Block? BlockAt(Vector2 point) => Blocks.FirstOrDefault(b => b.Area.Contains(point));

    private Vector3 OnParapet(Vector3 edge) => Arenas.Aggregate(edge, static (position, arena) => arena.OnParapet(position));
}
