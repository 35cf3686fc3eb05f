using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Finds the first collider that blocks a character controller's sweep.</summary>
internal struct ObstacleVisitor(CharacterController controller, Capsule capsule, Vector3 direction, float length, bool passesCharacters)
    : IColliderVisitor
{
    /// <summary>Moving parallel to a surface is not a hit, however its normal is rounded.</summary>
    private const float Parallel = 1e-4f;

    public float MaxDistance { get; private set; } = length;

    public Collider? Obstacle { get; private set; }

    public Separation Contact { get; private set; }

    public void Visit(ColliderProxy proxy)
    {
        if (ShapeCast.Cast(capsule, direction, MaxDistance, CharacterController.SkinWidth, proxy.Shape, out var distance, out var touch)
            && Vector3.Dot(touch.Normal, direction) < -Parallel
            && !(passesCharacters && proxy.Collider is CharacterController)
            && controller.IsBlockedBy(proxy.Collider))
        {
            MaxDistance = distance;
            Obstacle = proxy.Collider;
            Contact = touch;
        }
    }
}
