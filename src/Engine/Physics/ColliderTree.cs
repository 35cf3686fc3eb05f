/*
 * Stores collider proxies in a bounding box tree and hands query candidates to a visitor. Both
 * queries walk the tree with an explicit stack: VisitOverlapping drops branches that miss a box,
 * and VisitAlong drops those a swept box misses or enters beyond the visitor's MaxDistance.
 * Candidates are chosen by their nodes' boxes alone, so the visitor must test the actual shapes.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.DataStructures;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Broad phase: an AABB tree of colliders.</summary>
internal sealed class ColliderTree
{
    /// <summary>
    /// Limits depth, not the number of colliders: each step pops one node and pushes at most two,
    /// so the stack grows by one per level. Overrunning it throws an index error.
    /// </summary>
    private const int DeepestTree = 256;

    private readonly DynamicTree _tree = new(static (_, _) => false);

    public ReadOnlyPartitionedSet<IDynamicTreeProxy> All => _tree.Proxies;

    public void Add(ColliderProxy proxy) => _tree.AddProxy(proxy, active: false);

    public void Remove(ColliderProxy proxy) => _tree.RemoveProxy(proxy);

    public void Update(ColliderProxy proxy) => _tree.Update(proxy);

    public void VisitOverlapping<TVisitor>(Bounds area, ref TVisitor visitor)
        where TVisitor : struct, IColliderVisitor, allows ref struct
    {
        var box = new TreeBox(area.Min.ToJitter(), area.Max.ToJitter());
        var nodes = _tree.Nodes;
        Span<int> open = stackalloc int[DeepestTree];
        var count = 0;
        if (_tree.Root != DynamicTree.NullNode)
        {
            open[count++] = _tree.Root;
        }

        while (count > 0)
        {
            ref readonly var node = ref nodes[open[--count]];
            if (TreeBox.Disjoint(node.ExpandedBox, box))
            {
                continue;
            }

            if (node.IsLeaf)
            {
                visitor.Visit((ColliderProxy)node.Proxy!);
                continue;
            }

            open[count++] = node.Left;
            open[count++] = node.Right;
        }
    }

    /// <summary>Visits the candidates for a swept box, nearer branch first.</summary>
    public void VisitAlong<TVisitor>(Vector3 origin, Vector3 direction, Vector3 half, ref TVisitor visitor)
        where TVisitor : struct, IColliderVisitor, allows ref struct
    {
        if (_tree.Root == DynamicTree.NullNode)
        {
            return;
        }

        var nodes = _tree.Nodes;
        var inverse = new Vector3(Inverse(direction.X), Inverse(direction.Y), Inverse(direction.Z));
        Span<(int Node, float Entry)> open = stackalloc (int, float)[DeepestTree];
        var count = 0;
        open[count++] = (_tree.Root, EntryOf(nodes[_tree.Root], origin, inverse, half));
        while (count > 0)
        {
            // MaxDistance is read again for each node, so a visitor that lowers it after a hit
            // prunes what is still waiting.
            var (at, entry) = open[--count];
            if (entry > visitor.MaxDistance)
            {
                continue;
            }

            ref readonly var node = ref nodes[at];
            if (node.IsLeaf)
            {
                visitor.Visit((ColliderProxy)node.Proxy!);
                continue;
            }

            var left = (node.Left, Entry: EntryOf(nodes[node.Left], origin, inverse, half));
            // The nearer child is pushed last and so popped first. A missed child has an infinite
            // entry and is dropped when popped, provided MaxDistance is finite.
            var right = (node.Right, Entry: EntryOf(nodes[node.Right], origin, inverse, half));
            (open[count], open[count + 1]) = left.Entry < right.Entry ? (right, left) : (left, right);
            count += 2;
        }
    }

    /// <summary>
    /// Keeps the inverse finite, which avoids NaN from zero times infinity in EntryOf.
    /// </summary>
    private static float Inverse(float value) => 1f / (MathF.Abs(value) < 1e-12f ? 1e-12f : value);

    /// <summary>Distance at which the swept box enters a node's bounds; infinity on a miss.</summary>
    private static float EntryOf(in DynamicTree.Node node, Vector3 origin, Vector3 inverse, Vector3 half)
    {
        ref readonly var box = ref node.ExpandedBox;
        // Growing the box by the half extents reduces the sweep to a ray. On one axis, a box from
        // 4 to 6, half 0.5, origin 0 and direction 1 give 3.5 and 6.5.
        var a = (box.Min.ToVector() - half - origin) * inverse;
        var b = (box.Max.ToVector() + half - origin) * inverse;
        var near = Vector3.Min(a, b);
        var far = Vector3.Max(a, b);
        // The floor of zero makes a start inside the box enter at 0 and turns a box behind the
        // origin, whose exit is negative, into a miss.
        var entry = MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0f));
        var exit = MathF.Min(MathF.Min(far.X, far.Y), far.Z);
        return entry <= exit ? entry : float.PositiveInfinity;
    }
}
