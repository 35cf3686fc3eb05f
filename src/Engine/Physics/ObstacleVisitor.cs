using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Finds the first collider that blocks a character controller's sweep.</summary>
internal struct ObstacleVisitor(CharacterController controller, Capsule capsule, Vector3 direction, float length) : IColliderVisitor
{
    /// <summary>Moving parallel to a surface is not a hit, however its normal is rounded.</summary>
    private const float Parallel = 1e-4f;

    public float Reach { get; private set; } = length;

    public Collider? Obstacle { get; private set; }

    public Gap Touch { get; private set; }

    public void Visit(ColliderProxy proxy)
    {
        if (Sweep.Meets(capsule, direction, Reach, CharacterController.SkinWidth, proxy.Solid, out var distance, out var touch)
            && Vector3.Dot(touch.Normal, direction) < -Parallel
            && controller.IsStoppedBy(proxy.Collider))
        {
            (Reach, Obstacle, Touch) = (distance, proxy.Collider, touch);
        }
    }
}
