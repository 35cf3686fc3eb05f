/*
 * Keeps the deepest overlap that blocks the controller. Deepest starts at distance 0, so mere
 * contact is not recorded and Obstacle stays null. IsBlockedBy is asked only about overlaps deeper
 * than the best so far.
 */
namespace Skyline.Engine.Physics;

/// <summary>Finds a character controller's deepest overlap.</summary>
internal struct PenetrationVisitor(CharacterController controller, Capsule capsule, bool passesCharacters) : IColliderVisitor
{
    public readonly float MaxDistance => 0f;

    public Collider? Obstacle { get; private set; }

    public Separation Deepest { get; private set; }

    public void Visit(ColliderProxy proxy)
    {
        var gap = Separation.Between(capsule, proxy.Shape);
        if (gap.Distance < Deepest.Distance
            && !(passesCharacters && proxy.Collider is CharacterController)
            && controller.IsBlockedBy(proxy.Collider))
        {
            Deepest = gap;
            Obstacle = proxy.Collider;
        }
    }
}
