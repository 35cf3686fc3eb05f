namespace Skyline.Engine.Physics;

/// <summary>Finds the static collider that penetrates a sphere deepest.</summary>
internal struct NearestVisitor(Capsule ball, LayerMask walls, float breadth) : IColliderVisitor
{
    public readonly float Reach => 0f;

    public Gap Nearest { get; private set; } = new(0f, default, default);

    public void Visit(ColliderProxy proxy)
    {
        if (!walls.Contains(proxy.Layer) || proxy.Collider.IsMobile || proxy.Solid.Breadth < breadth)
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
