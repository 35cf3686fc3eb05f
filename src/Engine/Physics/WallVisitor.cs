using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Finds the first wall on a line of sight: a static collider too wide to see past.</summary>
internal struct WallVisitor(Capsule ball, Vector3 direction, float length, LayerMask walls, float minSize) : IColliderVisitor
{
    /// <summary>Lamp posts, cables and the like hide nothing for long.</summary>
    public const float MinWallSize = 0.8f;

    public float MaxDistance { get; private set; } = length;

    public void Visit(ColliderProxy proxy)
    {
        if (walls.Contains(proxy.Layer) && !proxy.Collider.IsMobile && proxy.Shape.MedianSize >= minSize
            && ShapeCast.Cast(ball, direction, MaxDistance, 0f, proxy.Shape, out var distance, out var touch)
            && (distance > 0f || (ball.Radius > 0f && Vector3.Dot(touch.Normal, direction) < 0f)) && proxy.Collider.IsRunning)
        {
            MaxDistance = distance;
        }
    }
}
