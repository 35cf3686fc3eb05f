namespace Skyline.Engine.Physics;

/// <summary>Finds what a character controller stands in deepest.</summary>
internal struct PenetrationVisitor(CharacterController controller, Capsule capsule) : IColliderVisitor
{
    public readonly float Reach => 0f;

    public Collider? Obstacle { get; private set; }

    public Gap Deepest { get; private set; }

    public void Visit(ColliderProxy proxy)
    {
        var gap = Gap.Between(capsule, proxy.Solid);
        if (gap.Distance < Deepest.Distance && controller.IsStoppedBy(proxy.Collider))
        {
            (Deepest, Obstacle) = (gap, proxy.Collider);
        }
    }
}
