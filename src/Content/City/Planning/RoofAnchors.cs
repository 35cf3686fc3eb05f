/*
 * Derives zip points and walkable ledges from the solid volumes of a building. Both public methods
 * take the volumes that RoofsOf lets through, pull the outline in by Inset and ask IsFree, which
 * reads the heights around from the BuildingIndex, whether a drop lies outside. Of tests the
 * single points from EdgesOf, while LedgesOf walks along each side and joins free samples into
 * runs. Nothing is stored between calls, and results are worked out only as the caller enumerates
 * them.
 */
using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the points on roof edges that a hero can zip to, and the edges that he can walk along.</summary>
internal static class RoofAnchors
{
    /// <summary>A foot's length from the edge.</summary>
    private const float Inset = 0.4f;

    /// <summary>Longer edges have a point in their middle too.</summary>
    private const float LongEdge = 18f;

    private const float ShortestLedge = 3f;

    private static readonly Vector2[] Sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    public static IEnumerable<Perch> Of(Building building, BuildingIndex index)
    {
        foreach (var roof in RoofsOf(building))
        {
            foreach (var (point, outward) in EdgesOf(roof.Area))
            {
                if (IsFree(point, outward, roof.Top, index))
                {
                    var isAlongX = roof.Area.Width > roof.Area.Depth;
                    // A corner faces two ways, so it takes the direction across the roof's longer
                    // side: a roof 30 wide and 12 deep gives UnitY, thus heading 0.
                    var faces = outward is { X: not 0f, Y: not 0f } ? isAlongX ? Vector2.UnitY : Vector2.UnitX : outward;
                    yield return new Perch(new Vector3(point.X, roof.Top, point.Y), 2f * Inset) { Heading = HeadingOf(faces) };
                }
            }
        }
    }

    public static IEnumerable<Ledge> LedgesOf(Building building, BuildingIndex index)
    {
        foreach (var roof in RoofsOf(building))
        {
            var edge = roof.Area.Shrunk(Inset);
            foreach (var side in Sides)
            {
                // For the side UnitX, along is (0, 1), middle is the centre of that edge and
                // length is the edge's depth.
                var along = Vector2.Abs(new Vector2(side.Y, side.X));
                var middle = edge.Center + side * new Vector2(edge.Width, edge.Depth) * 0.5f;
                var length = Vector2.Dot(along, new Vector2(edge.Width, edge.Depth));
                var start = 0f;
                for (var distance = 0f; distance < length; distance += 1f)
                {
                    var point = middle + along * (distance - length * 0.5f);
                    if (index.HeightAt(point) != roof.Top || !IsFree(point, side, roof.Top, index))
                    {
                        // A blocked sample ends the run one step before it, and the next run
                        // begins one step after. With length 10 and a block at 5, the runs 0 to 4
                        // and 6 to 10 remain. LedgeTo reads start, so it has to be called before
                        // start moves on.
                        if (LedgeTo(distance - 1f) is { } ledge)
                        {
                            yield return ledge;
                        }

                        start = distance + 1f;
                    }
                }

                if (LedgeTo(length) is { } last)
                {
                    yield return last;
                }

                Ledge? LedgeTo(float end)
                {
                    // Turns the run's middle into an offset from the edge's centre: 0 to 4 on a
                    // length of 10 gives -3.
                    var center = middle + along * ((start + end - length) * 0.5f);
                    return end - start < ShortestLedge
                        ? null
                        : new Ledge(new Vector3(center.X, roof.Top, center.Y), HeadingOf(side), end - start, 2f * Inset);
                }
            }
        }
    }

    private static IEnumerable<Volume> RoofsOf(Building building) => building.SolidVolumes.Where(static volume => volume.Top >= 6f);

    /// <summary>
    /// Opposite sides share a heading: 0 for both directions along Z, 90 otherwise.
    /// </summary>
    private static float HeadingOf(Vector2 direction) => direction.X == 0f ? 0f : 90f;

    private static IEnumerable<(Vector2 Point, Vector2 Outward)> EdgesOf(Area area)
    {
        var edge = area.Shrunk(Inset);
        foreach (var (x, z) in new[] { (-1f, -1f), (1f, -1f), (1f, 1f), (-1f, 1f) })
        {
            yield return (edge.Center + new Vector2(x * edge.Width, z * edge.Depth) * 0.5f, new Vector2(x, z));
        }

        foreach (var side in Sides)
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
        // A corner is probed along both axes; for a side, one of the two is zero and skipped. One
        // higher neighbour rejects the point, while one drop of more than 3 is enough: at height
        // 20, neighbours at 20 and 16 pass, 20 and 18 do not.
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
