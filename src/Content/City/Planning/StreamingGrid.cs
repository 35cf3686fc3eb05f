using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A grid over the land; only cells near the player are populated.</summary>
public sealed class StreamingGrid
{
    public const float CellSize = 15f;

    /// <summary>Shorter pieces have no room for anyone.</summary>
    private const float ShortestSpan = 4f;

    private readonly Area _ground;

    internal StreamingGrid(Area ground, IEnumerable<Carriageway> roads, IEnumerable<Walkway> walkways)
    {
        _ground = ground;
        Cells = new StreamingCell[(int)MathF.Ceiling(ground.Width / CellSize), (int)MathF.Ceiling(ground.Depth / CellSize)];
        for (var x = 0; x < Cells.GetLength(0); x++)
        {
            for (var z = 0; z < Cells.GetLength(1); z++)
            {
                var (left, near) = (ground.MinX + x * CellSize, ground.MinZ + z * CellSize);
                Cells[x, z] = new StreamingCell(new Area(left, near, left + CellSize, near + CellSize));
            }
        }

        AddLanes(roads);
        AddWalks(walkways);
    }

    /// <summary>The first index runs along x, the second along z.</summary>
    public StreamingCell[,] Cells { get; }

    private void AddLanes(IEnumerable<Carriageway> roads)
    {
        foreach (var road in roads)
        {
            for (var i = 0; i < road.Lanes.Count; i++)
            {
                foreach (var (cell, from, to) in Cut(road.Lanes[i].Input, road.Lanes[i].Output))
                {
                    cell.Add(new LaneSpan(road, i, from, to));
                }
            }
        }
    }

    private void AddWalks(IEnumerable<Walkway> walkways)
    {
        var done = new HashSet<Walkway>();
        foreach (var walkway in walkways)
        {
            done.Add(walkway);
            foreach (var next in walkway.Next)
            {
                // Each link is seen from both ends; add it only once.
                if (!done.Contains(next))
                {
                    foreach (var (cell, from, to) in Cut(walkway.Position, next.Position))
                    {
                        cell.Add(new WalkSpan(walkway, next, from, to));
                    }
                }
            }
        }
    }

    /// <summary>Splits a segment at cell borders.</summary>
    private IEnumerable<(StreamingCell Cell, float From, float To)> Cut(Vector3 start, Vector3 end)
    {
        var cuts = new List<float> { 0f, 1f };
        AddCuts(cuts, start.X - _ground.MinX, end.X - _ground.MinX);
        AddCuts(cuts, start.Z - _ground.MinZ, end.Z - _ground.MinZ);
        cuts.Sort();
        var length = Vector3.Distance(start, end);
        for (var i = 1; i < cuts.Count; i++)
        {
            if ((cuts[i] - cuts[i - 1]) * length >= ShortestSpan)
            {
                var middle = Vector3.Lerp(start, end, (cuts[i] + cuts[i - 1]) * 0.5f);
                yield return (Cells[(int)((middle.X - _ground.MinX) / CellSize), (int)((middle.Z - _ground.MinZ) / CellSize)], cuts[i - 1],
                    cuts[i]);
            }
        }
    }

    private static void AddCuts(List<float> cuts, float start, float end)
    {
        var (low, high) = (MathF.Min(start, end), MathF.Max(start, end));
        for (var border = MathF.Ceiling(low / CellSize) * CellSize; border < high; border += CellSize)
        {
            if (border > low)
            {
                cuts.Add((border - start) / (end - start));
            }
        }
    }
}
