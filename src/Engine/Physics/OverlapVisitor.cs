/*
 * Tests each proxy exactly, then insertion-sorts the hits into two parallel caller-owned spans,
 * which must be equally long. One visitor can serve several trees in turn, as Count and the order
 * carry over.
 */
namespace Skyline.Engine.Physics;

/// <summary>Collects the colliders that overlap a shape, nearest to its centre first; a full buffer drops the farthest.</summary>
internal ref struct OverlapVisitor(in ConvexShape solid, LayerMask mask, Span<Collider> found, Span<float> distances) : IColliderVisitor
{
    private readonly ConvexShape _solid = solid;
    private readonly Span<Collider> _found = found;
    private readonly Span<float> _distances = distances;

    public int Count { get; private set; }

    public readonly float MaxDistance => float.PositiveInfinity;

    public void Visit(ColliderProxy proxy)
    {
        if (mask.Contains(proxy.Layer) && Separation.AreOverlapping(_solid, proxy.Shape) && proxy.Collider.IsRunning)
        {
            // Ranks by the distance from the query's centre, treated as a point; it is negative if
            // that centre lies inside the collider.
            Insert(proxy.Collider, Separation.Between(new Capsule(_solid.Center, default, 0f), proxy.Shape).Distance);
        }
    }

    private void Insert(Collider collider, float distance)
    {
        var at = Count;
        while (at > 0 && _distances[at - 1] > distance)
        {
            at--;
        }

        // Either the buffer is full of hits at least as near, or it has no room at all.
        if (at == _found.Length)
        {
            return;
        }

        Count = Math.Min(Count + 1, _found.Length);
        // Shifts the farther hits up one place. With room for two and distances 1 and 3, inserting
        // 2 gives 1 and 2, and the 3 is overwritten.
        _found[at..(Count - 1)].CopyTo(_found[(at + 1)..]);
        _distances[at..(Count - 1)].CopyTo(_distances[(at + 1)..]);
        _found[at] = collider;
        _distances[at] = distance;
    }
}
