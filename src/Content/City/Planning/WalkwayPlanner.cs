using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Builds the pedestrian waypoint graph: around every block and across streets, but not over the walled bridges.</summary>
internal sealed class WalkwayPlanner
{
    private const float Distance = 24f;

    private readonly List<Walkway> _all = [];

    public IReadOnlyList<Walkway> Plan(CityPlan plan)
    {
        var corners = new List<(Block Block, Walkway Corner)>();
        foreach (var block in plan.Blocks)
        {
            foreach (var corner in block.Use == BlockUse.Promenade ? Along(block.Area) : Around(block))
            {
                corners.Add((block, corner));
            }
        }

        foreach (var (block, corner) in corners)
        {
            foreach (var (other, across) in corners)
            {
                if (other.Number > block.Number && AreAcross(corner.Position, across.Position))
                {
                    corner.Join(across);
                }
            }
        }

        return _all;
    }

    /// <summary>Two corners face each other over a street, not diagonally over the crossing.</summary>
    private static bool AreAcross(Vector3 a, Vector3 b)
    {
        var (x, z) = (MathF.Abs(a.X - b.X), MathF.Abs(a.Z - b.Z));
        return MathF.Min(x, z) < 8f && MathF.Max(x, z) < 32f;
    }

    /// <summary>The corners of a block, joined by points along its sides.</summary>
    private Walkway[] Around(Block block)
    {
        var pavement = (block.Inner.MinX - block.Area.MinX) * 0.55f;
        var path = block.Area.Shrunk(pavement);
        Walkway[] corners =
        [
            Add(new Vector2(path.MinX, path.MinZ)), Add(new Vector2(path.MaxX, path.MinZ)),
            Add(new Vector2(path.MaxX, path.MaxZ)), Add(new Vector2(path.MinX, path.MaxZ)),
        ];
        for (var i = 0; i < corners.Length; i++)
        {
            Join(corners[i], corners[(i + 1) % corners.Length]);
        }

        return corners;
    }

    private Walkway[] Along(Area area)
    {
        var half = MathF.Min(area.Width, area.Depth) * 0.5f;
        var (from, to) = area.Width > area.Depth
            ? (new Vector2(area.MinX + half, area.Center.Y), new Vector2(area.MaxX - half, area.Center.Y))
            : (new Vector2(area.Center.X, area.MinZ + half), new Vector2(area.Center.X, area.MaxZ - half));
        var (first, last) = (Add(from), Add(to));
        return [first, .. Join(first, last), last];
    }

    private List<Walkway> Join(Walkway from, Walkway to)
    {
        var between = new List<Walkway>();
        var count = Math.Max(1, (int)(Vector3.Distance(from.Position, to.Position) / Distance));
        var last = from;
        for (var i = 1; i < count; i++)
        {
            var position = Vector3.Lerp(from.Position, to.Position, (float)i / count);
            var next = Add(new Vector2(position.X, position.Z));
            last.Join(next);
            between.Add(next);
            last = next;
        }

        last.Join(to);
        return between;
    }

    private Walkway Add(Vector2 position)
    {
        var walkway = new Walkway(new Vector3(position.X, 0f, position.Y));
        _all.Add(walkway);
        return walkway;
    }
}
