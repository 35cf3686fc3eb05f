/*
 * Removes vertices one at a time by merging each into a neighbour, cheapest merge first, until a
 * triangle count is met. The constructor threads the corners of every vertex into a linked list,
 * sums quadrics and normals, and queues the vertices by cost. ReduceTo then pops them, and
 * Collapse rechecks the cost, tests the merge and carries it out. State carries over between
 * calls, so falling counts give coarser and coarser meshes, with Triangles read after each. Vertex
 * numbers stay those of the input arrays.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Meshing;

/// <summary>
/// Simplifies a closed mesh by quadric-error edge collapse. Surviving vertices don't move, so their attributes stay valid.
/// </summary>
internal sealed class MeshSimplifier
{
    private readonly Vector3[] _points;
    /// <summary>
    /// Vertex of each triangle corner, three per triangle; all three become -1 once the triangle is
    /// removed.
    /// </summary>
    private readonly int[] _corners;
    private readonly float[] _bones;
    private readonly int _boneCount;
    private readonly float[] _importance;
    private readonly Quadric[] _quadrics;
    private readonly Vector3[] _normals;
    /// <summary>
    /// Head of each vertex's list of corners, continued in _next; -1 marks the end, since 0 is a
    /// valid corner.
    /// </summary>
    private readonly int[] _first;
    private readonly int[] _next;
    /// <summary>
    /// Holds at most one entry per vertex. Its cost may be out of date, because a merge doesn't
    /// update the entries of the neighbours.
    /// </summary>
    private readonly PriorityQueue<int, double> _queue = new();
    private readonly Ring _ring = new();
    private readonly Ring _otherRing = new();

    /// <summary>Set when no safe collapse is left: flips and topology changes are then allowed.</summary>
    private bool _isCoarse;

    /// <param name="points">Vertex positions.</param>
    /// <param name="triangles">Three indices per triangle.</param>
    /// <param name="bones">Bone weights per vertex; vertices are kept where they change, so that joints deform well.</param>
    /// <param name="worth">Importance per vertex.</param>
    public MeshSimplifier(Vector3[] points, int[] triangles, float[] bones, float[] worth)
    {
        _points = points;
        // Copied because merging rewrites the corners. worth is kept by reference, so Merge
        // changes the caller's array.
        _corners = [.. triangles];
        _bones = bones;
        _boneCount = bones.Length / points.Length;
        _importance = worth;
        _quadrics = new Quadric[points.Length];
        _normals = new Vector3[points.Length];
        _first = new int[points.Length];
        _next = new int[triangles.Length];
        Count = triangles.Length / 3;
        Array.Fill(_first, -1);
        for (var corner = 0; corner < _corners.Length; corner++)
        {
            var point = _corners[corner];
            // Puts the corner in front: a vertex at corners 2, 7 and 9 gets _first 9, and _next
            // then leads to 7, 2 and -1.
            _next[corner] = _first[point];
            _first[point] = corner;
        }

        for (var t = 0; t < _corners.Length; t += 3)
        {
            var (a, b, c) = (points[_corners[t]], points[_corners[t + 1]], points[_corners[t + 2]]);
            var (normal, area) = (Triangle.Normal(a, b, c), Triangle.Cross(a, b, c).Length() * 0.5f);
            for (var i = 0; i < 3; i++)
            {
                _quadrics[_corners[t + i]].Add(normal, a, area);
                _normals[_corners[t + i]] += normal * area;
            }
        }

        for (var i = 0; i < _normals.Length; i++)
        {
            _normals[i] = Vector3.Normalize(_normals[i]);
        }

        QueueAll();
    }

    /// <summary>The current triangle count.</summary>
    public int Count { get; private set; }

    /// <summary>Collapses edges until the triangle count is reached or no collapse is possible.</summary>
    public void ReduceTo(int count)
    {
        while (Count > count)
        {
            if (_queue.TryDequeue(out var point, out var cost))
            {
                Collapse(point, cost);
            }
            else if (!_isCoarse)
            {
                _isCoarse = true;
                QueueAll();
            }
            else
            {
                return;
            }
        }
    }

    /// <summary>
    /// Merge clears whole triangles, so the corners that remain still form groups of three.
    /// </summary>
    public int[] Triangles() => [.. _corners.Where(c => c >= 0)];

    private void QueueAll()
    {
        for (var point = 0; point < _points.Length; point++)
        {
            if (_first[point] >= 0)
            {
                _queue.Enqueue(point, Cheapest(point, -1.0).Cost);
            }
        }
    }

    /// <summary>Collapses a vertex into a neighbour, or requeues it if its cost has risen.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Collapse(int point, double expected)
    {
        // If the cheapest merge is refused, the next round looks for a strictly dearer one, so the
        // loop ends. Costs start at 0, so -1 admits the first.
        var tried = -1.0;
        while (_first[point] >= 0)
        {
            var (target, cost) = Cheapest(point, tried);
            if (target < 0)
            {
                return;
            }

            // Earlier merges may have raised the cost since queueing. A rise of up to 0.1% is let
            // through; beyond that the vertex waits its turn again, which keeps the order close to
            // cheapest first.
            if (cost > expected * 1.001)
            {
                _queue.Enqueue(point, cost);
                return;
            }

            if (CanMerge(point, target))
            {
                Merge(point, target);
                return;
            }

            tried = cost;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private (int Target, double Cost) Cheapest(int point, double above)
    {
        var best = (Target: -1, Cost: double.MaxValue);
        Neighbours(point, _ring);
        foreach (var target in _ring.Points)
        {
            var cost = Cost(point, target);
            if (cost > above && cost < best.Cost)
            {
                best = (target, cost);
            }
        }

        return best;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private double Cost(int point, int target)
    {
        var position = _points[target];
        double square = Vector3.DistanceSquared(_points[point], position);
        var bending = 0f;
        for (var i = 0; i < _boneCount; i++)
        {
            var change = _bones[point * _boneCount + i] - _bones[target * _boneCount + i];
            bending += change * change;
        }

        // Rounding can make the error slightly negative, a cost that would never be matched again.
        var bend = Vector3.DistanceSquared(_normals[point], _normals[target]);
        // The error is taken at the target's position because the survivor doesn't move. The
        // second term favours short edges with like bones and normals: a 0.1 edge where both agree
        // adds 0.01 * 0.01 * 4e-4 = 4e-8. Only the vanishing vertex's importance counts, so 0.01
        // makes its merge a hundred times cheaper than 1.
        return (Math.Max(_quadrics[point].At(position) + _quadrics[target].At(position), 0.0)
            + square * (square * 4e-4 + bending * 1e-4 + bend * 4e-6)) * _importance[point];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Neighbours(int point, Ring ring)
    {
        ring.Count = 0;
        var last = -1;
        for (var corner = _first[point]; corner >= 0; corner = _next[corner])
        {
            if (_corners[corner] >= 0)
            {
                var triangle = corner / 3 * 3;
                ring.Add(_corners[triangle + (corner + 1) % 3]);
                ring.Add(_corners[triangle + (corner + 2) % 3]);
                last = corner;
            }
            else if (last >= 0)
            {
                // Corners of removed triangles are unlinked lazily.
                _next[last] = _next[corner];
            }
            else
            {
                _first[point] = _next[corner];
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool CanMerge(int point, int target)
    {
        Neighbours(point, _ring);
        Neighbours(target, _otherRing);
        // On a closed surface the ends of an edge share two neighbours, the far corners of its two
        // triangles. A ring total of 7 or less is refused even when coarse, so a tetrahedron, with
        // 3 + 3, isn't flattened.
        var shared = 0;
        foreach (var neighbour in _ring.Points)
        {
            shared += _otherRing.Points.Contains(neighbour) ? 1 : 0;
        }

        // More than two shared neighbours change the topology: a last resort that closes handles.
        if (_ring.Count + _otherRing.Count <= 7 || (shared != 2 && !_isCoarse))
        {
            return false;
        }

        for (var corner = _first[point]; corner >= 0; corner = _next[corner])
        {
            if (_corners[corner] >= 0 && Flips(corner, target))
            {
                return false;
            }
        }

        return true;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool Flips(int corner, int target)
    {
        var triangle = corner / 3 * 3;
        int left = _corners[triangle + (corner + 1) % 3], right = _corners[triangle + (corner + 2) % 3];
        // Triangles that hold the target disappear in the merge, so they can't flip.
        if (left == target || right == target)
        {
            return false;
        }

        // Compared with the original normal, since many small rotations could add up to a flip.
        var facing = Triangle.Normal(_points[left], _points[right], _points[target]);
        // The dot product with three unit normals lies between -3 and 3, and is 3 when all agree.
        // Below 0.6 counts as a flip; the coarse stage accepts down to -1.
        return Vector3.Dot(facing, _normals[left] + _normals[right] + _normals[target]) < (_isCoarse ? -1f : 0.6f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Merge(int point, int target)
    {
        var last = -1;
        for (var corner = _first[point]; corner >= 0; corner = _next[corner])
        {
            last = corner;
            if (_corners[corner] < 0)
            {
                continue;
            }

            var triangle = corner / 3 * 3;
            if (_corners[triangle] == target || _corners[triangle + 1] == target || _corners[triangle + 2] == target)
            {
                _corners[triangle] = _corners[triangle + 1] = _corners[triangle + 2] = -1;
                Count--;
            }
            else
            {
                _corners[corner] = target;
            }
        }

        // Joins point's whole list in front of target's. last is its tail, and _first[point] is
        // cleared only after its head has been handed over.
        _next[last] = _first[target];
        _first[target] = _first[point];
        _first[point] = -1;
        _quadrics[target].Add(_quadrics[point]);
        // The larger importance survives, so a merge can't make a protected area cheaper.
        _importance[target] = MathF.Max(_importance[target], _importance[point]);
    }

    /// <summary>The distinct neighbours of a vertex.</summary>
    private sealed class Ring
    {
        /// <summary>
        /// Setting Count to 0 empties the ring but keeps this buffer, so a span from Points is
        /// valid only until the ring is filled again.
        /// </summary>
        private int[] _points = new int[32];

        public int Count { get; set; }

        public ReadOnlySpan<int> Points => _points.AsSpan(0, Count);

        public void Add(int point)
        {
            if (Points.Contains(point))
            {
                return;
            }

            if (Count == _points.Length)
            {
                Array.Resize(ref _points, Count * 2);
            }

            _points[Count++] = point;
        }
    }
}
