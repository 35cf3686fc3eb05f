using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras.Placed;

/// <summary>Switches a finisher's camera off where it would film through a wall.</summary>
public sealed class SafeFatalityCameraController : Component
{
    /// <summary>Obstacles lower than this above the anchor don't count.</summary>
    private const float Clearance = 0.5f;

    public required SceneObject SphereCenter { get; init; }

    public float SphereRadius { get; init; }

    public LayerMask ObstacleLayerMask { get; init; }

    public static bool HasObstacles(Vector3 center, float radius, LayerMask mask) =>
        Runtime.Physics.CheckSphere(center + Maths.Up * (radius + Clearance), radius, mask);

    protected override void OnEnabled()
    {
        if (HasObstacles(SphereCenter.Position, SphereRadius, ObstacleLayerMask))
        {
            Object.IsActive = false;
        }
    }
}
