/*
 * Keeps the deepest overlap as the broad phase passes in proxies one by one.
 * PhysicsWorld.Depenetrate makes a new visitor for each pass, then moves its sphere by Nearest.
 */
namespace Skyline.Engine.Physics;

/// <summary>Finds the static collider that penetrates a sphere deepest.</summary>
internal struct NearestVisitor(Capsule ball, LayerMask walls, float breadth) : IColliderVisitor
{
    public readonly float MaxDistance => 0f;

    /// <summary>
    /// Starting at 0 admits real overlaps only; if it is still 0 afterwards, the sphere is free.
    /// </summary>
    public Separation Nearest { get; private set; } = new(0f, default, default);

    public void Visit(ColliderProxy proxy)
    {
        if (!walls.Contains(proxy.Layer) || proxy.Collider.IsMobile || proxy.Shape.MedianSize < breadth)
        {
            return;
        }

        var gap = Separation.Between(ball, proxy.Shape);
        if (gap.Distance < Nearest.Distance && proxy.Collider.IsRunning)
        {
            Nearest = gap;
        }
    }
}
