using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the anchor points on roof edges that a hero can zip to and stand on.</summary>
internal static class RoofAnchors
{
    /// <summary>A foot's length from the edge.</summary>
    private const float Inset = 0.4f;

    /// <summary>Longer edges have a point in their middle too.</summary>
    private const float LongEdge = 18f;

    public static IEnumerable<Perch> Of(Building building, BuildingIndex index)
    {
        for (var i = 0; i < building.Volumes.Count; i++)
        {
            var volume = building.Volumes[i];
            var isRoof = i + 1 == building.Volumes.Count || building.Volumes[i + 1].Area != volume.Area;
            if (!isRoof || volume.Top < 6f)
            {
                continue;
            }

            foreach (var (point, outward) in EdgesOf(volume.Area))
            {
                if (IsFree(point, outward, volume.Top, index))
                {
                    yield return new Perch(new Vector3(point.X, volume.Top, point.Y), 2f * Inset);
                }
            }
        }
    }

    private static IEnumerable<(Vector2 Point, Vector2 Outward)> EdgesOf(Area area)
    {
        var edge = area.Shrunk(Inset);
        foreach (var (x, z) in new[] { (-1f, -1f), (1f, -1f), (1f, 1f), (-1f, 1f) })
        {
            yield return (edge.Center + new Vector2(x * edge.Width, z * edge.Depth) * 0.5f, new Vector2(x, z));
        }

        foreach (var side in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
        {
            if ((side.X == 0f ? edge.Width : edge.Depth) > LongEdge)
            {
                yield return (edge.Center + new Vector2(side.X * edge.Width, side.Y * edge.Depth) * 0.5f, side);
            }
        }
    }

    /// <summary>An edge counts only above a drop: not against a taller building or between roofs of equal height.</summary>
    private static bool IsFree(Vector2 point, Vector2 outward, float height, BuildingIndex index)
    {
        const float probe = 1.2f;
        var isOpen = false;
        foreach (var side in new[] { outward with { Y = 0f }, outward with { X = 0f } })
        {
            if (side != Vector2.Zero)
            {
                var beside = index.HeightAt(point + side * probe);
                if (beside > height)
                {
                    return false;
                }

                isOpen |= beside < height - 3f;
            }
        }

        return isOpen;
    }
}
