namespace Skyline.Engine.Physics;

/// <summary>Finds a character controller's deepest overlap.</summary>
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
