using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>
/// A tiled navigation mesh of level, axis-aligned surfaces with boxes carved out of them. Adding geometry only sorts it into tiles;
/// a tile is baked when a query first reaches it, and again after an obstacle on it has changed.
/// </summary>
public sealed class NavMesh
{
    /// <summary>Clearance kept from obstacles, in metres.</summary>
    public const float AgentRadius = 0.4f;

    public const float AgentHeight = 2f;

    /// <summary>The largest height difference between connected surfaces.</summary>
    public const float StepHeight = 0.62f;

    private const float TileSize = 24f;

    private readonly Vector2 _origin;
    private readonly NavTile[,] _tiles;

    /// <param name="extent">The region covered; its height is ignored.</param>
    public NavMesh(Bounds extent)
    {
        _origin = NavRect.Flatten(extent.Min);
        _tiles = new NavTile[(int)(extent.Size.X / TileSize) + 1, (int)(extent.Size.Z / TileSize) + 1];
        for (var x = 0; x < _tiles.GetLength(0); x++)
        {
            for (var z = 0; z < _tiles.GetLength(1); z++)
            {
                var (min, max) = (_origin + new Vector2(x, z) * TileSize, _origin + new Vector2(x + 1, z + 1) * TileSize);
                _tiles[x, z] = new NavTile(new NavRect(min, max));
            }
        }
    }

    /// <summary>Changes whenever the geometry does.</summary>
    internal int Version { get; private set; }

    /// <summary>Makes the top face of a box walkable. Surfaces at one height may adjoin but must not overlap.</summary>
    public void AddSurface(Bounds box, NavAreas area) =>
        Change(NavRect.Of(box), (NavRect.Of(box), box.Max.Y, area), static (tile, surface) => tile.Surfaces.Add(surface));

    /// <summary>Adds a low box that agents walk over: it raises the surfaces that it stands on.</summary>
    public void AddStep(Bounds box) => Change(NavRect.Of(box), box, static (tile, step) => tile.Steps.Add(step));

    /// <summary>Carves a box out of the surfaces on which it leaves no headroom.</summary>
    public void AddObstacle(Bounds box) =>
        Change(NavRect.Of(box).Expanded(AgentRadius), box, static (tile, obstacle) => tile.Obstacles.Add(obstacle));

    public void RemoveObstacle(Bounds box) =>
        Change(NavRect.Of(box).Expanded(AgentRadius), box, static (tile, obstacle) => tile.Obstacles.Remove(obstacle));

    /// <summary>The nearest polygon of the given areas, or null if none is within the distance.</summary>
    internal NavPolygon? FindNearest(Vector3 point, float maxDistance, NavAreas areas)
    {
        var flat = NavRect.Flatten(point);
        var (minX, minZ, maxX, maxZ) = TilesOf(new NavRect(flat, flat).Expanded(maxDistance));
        var nearestSquared = maxDistance * maxDistance;
        NavPolygon? nearest = null;
        for (var x = minX; x <= maxX; x++)
        {
            for (var z = minZ; z <= maxZ; z++)
            {
                foreach (var polygon in _tiles[x, z].Polygons)
                {
                    var offset = polygon.ClosestPoint(point) - point;

                    // On his way up or down a step a walker belongs to the surface there, even if the edge behind him is nearer.
                    offset.Y *= MathF.Abs(offset.Y) <= StepHeight ? 0.01f : 1f;
                    var squared = offset.LengthSquared();
                    if (squared <= nearestSquared && (polygon.Area & areas) != 0)
                    {
                        nearest = polygon;
                        nearestSquared = squared;
                    }
                }
            }
        }

        return nearest;
    }

    internal List<NavPortal> PortalsOf(NavPolygon polygon)
    {
        if (polygon.PortalsVersion != Version)
        {
            Link(polygon);
        }

        return polygon.Portals;
    }

    private void Link(NavPolygon polygon)
    {
        polygon.PortalsVersion = Version;
        polygon.Portals.Clear();
        var (minX, minZ, maxX, maxZ) = TilesOf(polygon.Rect.Expanded(NavRect.Epsilon));
        for (var x = minX; x <= maxX; x++)
        {
            for (var z = minZ; z <= maxZ; z++)
            {
                foreach (var other in _tiles[x, z].Polygons)
                {
                    if (other != polygon
                        && MathF.Abs(other.Height - polygon.Height) <= StepHeight
                        && NavPortal.TryCreate(polygon, other, out var portal))
                    {
                        polygon.Portals.Add(portal);
                    }
                }
            }
        }
    }

    private void Change<T>(NavRect region, T item, Action<NavTile, T> apply)
    {
        Version++;
        var (minX, minZ, maxX, maxZ) = TilesOf(region);
        for (var x = minX; x <= maxX; x++)
        {
            for (var z = minZ; z <= maxZ; z++)
            {
                apply(_tiles[x, z], item);
                _tiles[x, z].Invalidate();
            }
        }
    }

    private (int MinX, int MinZ, int MaxX, int MaxZ) TilesOf(NavRect region)
    {
        var (min, max) = ((region.Min - _origin) / TileSize, (region.Max - _origin) / TileSize);
        return (
            Math.Max((int)min.X, 0), Math.Max((int)min.Y, 0),
            Math.Min((int)max.X, _tiles.GetLength(0) - 1), Math.Min((int)max.Y, _tiles.GetLength(1) - 1));
    }
}
