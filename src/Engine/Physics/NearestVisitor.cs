namespace Skyline.Engine.Physics;

/// <summary>Finds the standing thing that is nearest to a ball, or deepest in it.</summary>
internal struct NearestVisitor(Capsule ball, LayerMask walls) : IColliderVisitor
{
    public readonly float Reach => 0f;

    public Gap Nearest { get; private set; } = new(0f, default, default);

    public void Visit(ColliderProxy proxy)
    {
        if (!walls.Contains(proxy.Layer) || proxy.Collider.IsMobile)
        {
            return;
        }

        var gap = Gap.Between(ball, proxy.Solid);
        if (gap.Distance < Nearest.Distance && proxy.Collider.IsRunning)
        {
            Nearest = gap;
        }
    }
}
