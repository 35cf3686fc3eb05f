using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Open ground or a roof that is kept free of props for fights; its centre is a spawn location.</summary>
public readonly record struct Arena(string Id, Area Area, float Height)
{
    /// <summary>The whole roof, up to its parapet; empty on the ground.</summary>
    public Area Roof { get; init; }

    /// <summary>Whether water tanks stand at its corners, instead of a helipad in its middle.</summary>
    public bool HasTanks { get; init; }

    internal static IEnumerable<Arena> Find(IEnumerable<Block> blocks, IReadOnlyList<Building> buildings)
    {
        foreach (var block in blocks)
        {
            if (SpawnLocationFinder.HasName(block))
            {
                yield return new Arena($"{SpawnLocationFinder.IdOf(block)}.Arena", AreaIn(block), 0f);
            }
            else if (CityLayout.RoofArenaBlocks.Contains(block.Number)
                && SpawnLocationFinder.BroadestRoof(buildings.Where(building => building.Lot.Block == block)) is { } house)
            {
                var area = Area.Around(house.Volumes[^1].Area.Center, 24f, 24f);
                yield return new Arena($"{SpawnLocationFinder.RoofIdOf(block)}.Arena", area, house.Height)
                {
                    Roof = house.Volumes[^1].Area,
                    HasTanks = block.Number == CityLayout.TankRoofBlock,
                };
            }
        }
    }

    /// <summary>Whether the prop is in the way of a fight. Landmarks and what hangs overhead stay.</summary>
    internal bool IsBlockedBy(Prop prop) => prop.Position.Y == Height
        && prop.Kind is not (PropKind.Statue or PropKind.Fountain or PropKind.ClockTower or PropKind.Crane or PropKind.Wheel)
        && Area.Contains(new Vector2(prop.Position.X, prop.Position.Z));

    /// <summary>Where the parapet takes up a roof's edge, the hero stands on top of it.</summary>
    internal Vector3 OnParapet(Vector3 edge) => edge.Y == Height && Roof.Contains(new Vector2(edge.X, edge.Z))
        ? edge + Vector3.UnitY * PropCollider.ParapetHeight
        : edge;

    /// <summary>Beside whatever stands in the middle of the block, and clear of a tower's walls, which would crowd the camera.</summary>
    private static Area AreaIn(Block block)
    {
        var (inner, center) = (block.Inner, block.Inner.Center);
        return block.Use switch
        {
            BlockUse.Park => Area.Around(center + new Vector2(0f, 20f), 28f, 28f),
            BlockUse.Plaza => Area.Around(center + new Vector2(19f, 19f), 26f, 26f),
            BlockUse.Temple => Area.Around(center - new Vector2(0f, 23f), 26f, 26f),
            BlockUse.Landmark => Area.Around(new Vector2(inner.MaxX - 14f, inner.MaxZ - 12f), 28f, 22f),
            BlockUse.Construction => Area.Around(new Vector2(center.X, inner.MinZ + 4f), 44f, 12f),
            _ => Area.Around(center, 28f, 28f),
        };
    }
}
