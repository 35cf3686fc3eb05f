/*
 * Gathers the hits of one cast in the caller's span, sorted by distance. Visit filters each
 * candidate, Meets tests its shape, and Insert puts the hit in its place. MaxDistance links these
 * steps: once the span is full it shrinks to the farthest kept hit, which shortens the later
 * tests.
 */
using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Collects ray, sphere or capsule cast hits, nearest first; a full buffer drops the farthest.</summary>
internal ref struct CastVisitor(Capsule shape, Vector3 direction, float length, LayerMask mask, Span<CastHit> hits, bool reportInside)
    : IColliderVisitor
{
    /// <summary>A ray that ends exactly on a surface must hit it despite rounding.</summary>
    private const float EndTolerance = 5e-4f;

    private readonly Span<CastHit> _hits = hits;

    public int Count { get; private set; }

    /// <summary>
    /// The span needs room for at least one hit, because an empty one counts as full and has no
    /// last element.
    /// </summary>
    public readonly float MaxDistance => Count < _hits.Length ? length + EndTolerance : _hits[^1].Distance;

    public void Visit(ColliderProxy proxy)
    {
        if (mask.Contains(proxy.Layer) && Meets(proxy, out var hit) && proxy.Collider.IsRunning)
        {
            Insert(hit);
        }
    }

    private readonly bool Meets(ColliderProxy proxy, out CastHit hit)
    {
        hit = default;
        if (shape.Radius == 0f && proxy.Shape.IsBox)
        {
            if (!ShapeCast.RayIntersectsBox(shape.Center, direction, MaxDistance, proxy.Shape, out var entry, out var normal))
            {
                return false;
            }

            // The tolerance lets entry exceed the length slightly, so the reported distance is
            // capped: 10.0003 on a ray of 10 becomes 10.
            hit = new CastHit(proxy.Collider, shape.Center + direction * entry, normal, MathF.Min(entry, length));
            return true;
        }

        if (!ShapeCast.Cast(shape, direction, MaxDistance, 0f, proxy.Shape, out var distance, out var touch))
        {
            return false;
        }

        var startsInside = distance == 0f;
        // A cast that starts in contact has no point of entry, so Point is only a placeholder and
        // the normal faces back along the cast.
        hit = startsInside
            ? new CastHit(proxy.Collider, Vector3.Zero, -direction, 0f)
            : new CastHit(proxy.Collider, touch.Point, touch.Normal, MathF.Min(distance, length));
        return reportInside || !startsInside;
    }

    private void Insert(in CastHit hit)
    {
        var at = Count;
        // Hits at equal distance stay in the order of their arrival.
        while (at > 0 && _hits[at - 1].Distance > hit.Distance)
        {
            at--;
        }

        if (at == _hits.Length)
        {
            return;
        }

        Count = Math.Min(Count + 1, _hits.Length);
        // Inserting 2 into a full span of 1, 4, 6 shifts the 4 over the 6 and gives 1, 2, 4.
        _hits[at..(Count - 1)].CopyTo(_hits[(at + 1)..]);
        _hits[at] = hit;
    }
}
