/*
 * Samples the field on a grid divided into bricks of 4 x 4 x 4 nodes, and spends full sampling
 * only on bricks near the surface. Polygonize runs the stages in a fixed order: sample bricks in
 * parallel, repair the ones skipped by mistake, place one vertex per crossed cell, then join the
 * vertices into quads. The stages share the distance, id and crossed-brick arrays. Only the
 * sampling is parallel; the later stages append to common lists and run on one thread.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Meshing;

/// <summary>Meshes a <see cref="PieceSdf"/> with surface nets: one vertex in each grid cell that the surface crosses.</summary>
internal sealed class SurfaceNet
{
    private const int Brick = 4;

    private readonly PieceSdf _field;
    private readonly float _voxelSize;
    private readonly Vector3 _origin;
    private readonly int _nx, _ny, _nz;
    private readonly float[] _distances;
    /// <summary>
    /// Holds the vertex number of each cell plus one, so that 0 means the cell has no vertex.
    /// </summary>
    private readonly int[] _ids;
    /// <summary>
    /// Marks bricks whose nodes were sampled one by one; the others hold a single distance
    /// throughout.
    /// </summary>
    private readonly bool[] _isCrossed;
    private readonly List<Vector3> _points = [];
    private readonly List<int> _triangles = [];

    private SurfaceNet(PieceSdf field, float grain)
    {
        _field = field;
        _voxelSize = grain;
        var bounds = field.Bounds.Expanded(grain * 2f);
        _origin = bounds.Min;
        _nx = Bricks(bounds.Size.X);
        _ny = Bricks(bounds.Size.Y);
        _nz = Bricks(bounds.Size.Z);
        _isCrossed = new bool[_nx * _ny * _nz];
        // Up to here the sizes count bricks, as the flag array needs; from here on they count
        // nodes.
        _nx *= Brick;
        _ny *= Brick;
        _nz *= Brick;
        _distances = new float[_nx * _ny * _nz];
        _ids = new int[_distances.Length];
        // Always adds a brick, so the nodes reach past the far side: 10 voxels give 10 / 4 + 1 = 3
        // bricks, or 12 nodes.
        int Bricks(float size) => (int)(size / grain) / Brick + 1;
    }

    /// <summary>Vertices and triangle indices, wound to face outward.</summary>
    public static (Vector3[] Points, int[] Triangles) Polygonize(PieceSdf field, float grain)
    {
        var net = new SurfaceNet(field, grain);
        Parallel.For(0, net._isCrossed.Length, net.SampleBrick);
        // A repaired brick can reveal that the surface continues into the next one, so passes
        // repeat until none is found. Each pass that continues marks at least one more brick, so
        // the loop ends.
        while (net.SampleMissedBricks())
        {
        }

        // All vertices must exist before the first quad, which looks up the ids of neighbouring
        // cells.
        net.ForEachCrossedCell(net.AddVertex);
        net.ForEachCrossedCell(net.AddQuad);
        return ([.. net._points], [.. net._triangles]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void SampleBrick(int brick)
    {
        var (x0, y0, z0) = Corner(brick);
        var center = _origin + new Vector3(x0 + Brick * 0.5f, y0 + Brick * 0.5f, z0 + Brick * 0.5f) * _voxelSize;

        // Distances are inexact away from the surface, hence the margin.
        var reach = Brick * 0.5f * 1.74f * _voxelSize * 1.35f + _voxelSize * 2f;
        // The reach is the brick's half diagonal, enlarged by 1.35, plus two voxels: about 6.7
        // voxels from the centre.
        var distance = _field.Distance(center);
        if (MathF.Abs(distance) < reach)
        {
            var near = new SdfVolume[_field.Volumes.Length];
            SampleBrick(brick, near.AsSpan(0, _field.Near(center, reach, near)));
        }
        else
        {
            // Far from the surface only the sign matters, so the centre's distance serves for
            // every node.
            ForEachNode(brick, (x, y, z) => _distances[At(x, y, z)] = distance);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void SampleBrick(int brick, ReadOnlySpan<SdfVolume> volumes)
    {
        _isCrossed[brick] = true;
        var (x0, y0, z0) = Corner(brick);
        for (var z = z0; z < z0 + Brick; z++)
        {
            for (var y = y0; y < y0 + Brick; y++)
            {
                for (var x = x0; x < x0 + Brick; x++)
                {
                    _distances[At(x, y, z)] = _field.Distance(_origin + new Vector3(x, y, z) * _voxelSize, volumes);
                }
            }
        }
    }

    /// <summary>Samples bricks that were skipped as empty or solid although their neighbours show the surface entering them.</summary>
    private bool SampleMissedBricks()
    {
        var isAnyMissed = false;
        for (var brick = 0; brick < _isCrossed.Length; brick++)
        {
            if (!_isCrossed[brick] && IsMissed(brick))
            {
                // Uses every volume, since the estimate at the centre has already proved
                // misleading for this brick.
                SampleBrick(brick, _field.Volumes);
                isAnyMissed = true;
            }
        }

        return isAnyMissed;
    }

    private bool IsMissed(int brick)
    {
        var (x0, y0, z0) = Corner(brick);
        // A skipped brick holds one value, so a single node gives the sign of them all.
        var isInside = _distances[At(x0, y0, z0)] < 0f;
        for (var i = 0; i < Brick; i++)
        {
            for (var j = 0; j < Brick; j++)
            {
                // Compares that sign with the layer of nodes just outside each of the six faces.
                // Nodes beyond the grid never count as different.
                if (Differs(x0 - 1, y0 + i, z0 + j) || Differs(x0 + Brick, y0 + i, z0 + j)
                    || Differs(x0 + i, y0 - 1, z0 + j) || Differs(x0 + i, y0 + Brick, z0 + j)
                    || Differs(x0 + i, y0 + j, z0 - 1) || Differs(x0 + i, y0 + j, z0 + Brick))
                {
                    return true;
                }
            }
        }

        return false;

        bool Differs(int x, int y, int z) =>
            x >= 0 && y >= 0 && z >= 0 && x < _nx && y < _ny && z < _nz && _distances[At(x, y, z)] < 0f != isInside;
    }

    private void ForEachNode(int brick, Action<int, int, int> visit)
    {
        var (x0, y0, z0) = Corner(brick);
        for (var z = z0; z < z0 + Brick; z++)
        {
            for (var y = y0; y < y0 + Brick; y++)
            {
                for (var x = x0; x < x0 + Brick; x++)
                {
                    visit(x, y, z);
                }
            }
        }
    }

    /// <summary>Visits the cells that the surface may cross; those of a brick reach into the next ones.</summary>
    private void ForEachCrossedCell(Action<int, int, int> visit)
    {
        for (var brick = 0; brick < _isCrossed.Length; brick++)
        {
            if (IsNearCrossed(brick))
            {
                ForEachNode(brick, (x, y, z) =>
                {
                    // The last node on each axis starts no cell, because a cell needs the node
                    // after it.
                    if (x < _nx - 1 && y < _ny - 1 && z < _nz - 1)
                    {
                        visit(x, y, z);
                    }
                });
            }
        }
    }

    private bool IsNearCrossed(int brick)
    {
        var (bx, by, bz) = (_nx / Brick, _ny / Brick, _nz / Brick);
        var (x, y, z) = (brick % bx, brick / bx % by, brick / (bx * by));
        for (var i = 0; i < 8; i++)
        {
            // Cells on a brick's upper faces take corners from the next bricks, so the brick
            // itself and its seven neighbours toward +x, +y and +z are checked. The bits of i
            // select the offsets: 5 means +x and +z.
            var (nx, ny, nz) = (x + (i & 1), y + (i >> 1 & 1), z + (i >> 2));
            if (nx < bx && ny < by && nz < bz && _isCrossed[nx + bx * (ny + by * nz)])
            {
                return true;
            }
        }

        return false;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddVertex(int x, int y, int z)
    {
        Span<float> corners = stackalloc float[8];
        var inside = 0;
        for (var i = 0; i < 8; i++)
        {
            corners[i] = _distances[At(x + (i & 1), y + (i >> 1 & 1), z + (i >> 2))];
            inside += corners[i] < 0f ? 1 : 0;
        }

        // With all corners on one side the surface does not cross the cell, and its id stays 0.
        if (inside is 0 or 8)
        {
            return;
        }

        var (sum, crossings) = (Vector3.Zero, 0);
        for (var i = 0; i < 8; i++)
        {
            for (var axis = 1; axis < 8; axis <<= 1)
            {
                // Setting one bit moves to the corner across an edge. Skipping corners that
                // already have the bit visits each of the 12 edges once.
                var j = i | axis;
                if (j == i || corners[i] < 0f == corners[j] < 0f)
                {
                    continue;
                }

                // Finds where the distance reaches zero along the edge: -1 and 3 give -1 / -4 =
                // 0.25.
                var t = corners[i] / (corners[i] - corners[j]);
                sum += Vector3.Lerp(Offset(i), Offset(j), t);
                crossings++;
            }
        }

        // The vertex is the mean of the crossings, which keeps it inside its cell.
        _points.Add(_origin + (new Vector3(x, y, z) + sum / crossings) * _voxelSize);
        _ids[At(x, y, z)] = _points.Count;
    }

    private static Vector3 Offset(int corner) => new(corner & 1, corner >> 1 & 1, corner >> 2);

    private void AddQuad(int x, int y, int z)
    {
        var isInside = _distances[At(x, y, z)] < 0f;
        // Index steps to the next node along x, y and z, matching the layout in At.
        var (dx, dy, dz) = (1, _nx, _nx * _ny);
        // An edge along x is surrounded by cells that reach one step back in y and z, so edges on
        // the grid's lower border are skipped. The three calls rotate the axes in cyclic order,
        // which keeps the winding consistent.
        if (y > 0 && z > 0)
        {
            AddQuad(x, y, z, dx, dy, dz, isInside);
        }

        if (z > 0 && x > 0)
        {
            AddQuad(x, y, z, dy, dz, dx, isInside);
        }

        if (x > 0 && y > 0)
        {
            AddQuad(x, y, z, dz, dx, dy, isInside);
        }
    }

    /// <summary>Adds two triangles around a grid edge that the surface crosses.</summary>
    private void AddQuad(int x, int y, int z, int along, int first, int second, bool isInside)
    {
        var node = At(x, y, z);
        if (isInside == _distances[node + along] < 0f)
        {
            return;
        }

        // The four cells around the edge, in circular order. A sign change along the edge means
        // that each of them is crossed and has a vertex.
        int a = _ids[node - first - second] - 1, b = _ids[node - second] - 1, c = _ids[node] - 1, d = _ids[node - first] - 1;
        // The order a, b, c, d faces along the positive axis, which is outward when the node is
        // inside. Otherwise swapping b and d reverses it.
        if (!isInside)
        {
            (b, d) = (d, b);
        }

        // Splits the quad along its shorter diagonal, which avoids long thin triangles.
        if (Vector3.DistanceSquared(_points[a], _points[c]) <= Vector3.DistanceSquared(_points[b], _points[d]))
        {
            _triangles.AddRange([a, b, c, a, c, d]);
        }
        else
        {
            _triangles.AddRange([a, b, d, b, c, d]);
        }
    }

    private int At(int x, int y, int z) => x + _nx * (y + _ny * z);

    private (int X, int Y, int Z) Corner(int brick)
    {
        var (bx, by) = (_nx / Brick, _ny / Brick);
        // Unpacks the brick number, x fastest, into its first node. With 3 by 2 bricks per layer,
        // brick 10 is (1, 1, 1) and starts at node (4, 4, 4).
        return (brick % bx * Brick, brick / bx % by * Brick, brick / (bx * by) * Brick);
    }
}
