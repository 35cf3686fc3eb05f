using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Bodies;

/// <summary>
/// Moves an enemy with one ray down and one ahead, which is far cheaper than sweeping its capsule.
/// It climbs steps up to half its height and doesn't care for other units.
/// </summary>
/// <param name="height">How high above the feet the rays start.</param>
internal sealed class TransformMover(float height, float radius)
{
    private const float GroundTolerance = 0.01f;

    private static readonly string[] Obstacles =
        [WorldLayers.Environment, WorldLayers.Stage, WorldLayers.AreaCollider, WorldLayers.Car];

    private readonly LayerMask _environmentLayerMask = Runtime.Current.Physics.Layers.MaskOf(Obstacles);

    /// <summary>Whether the last move ended on the ground.</summary>
    public bool IsGrounded { get; private set; }

    public void Move(SceneObject transform, Vector3 offset)
    {
        var physics = Runtime.Current.Physics;
        var position = transform.Position;
        var origin = position + Maths.Up * height;

        // The ground under a resting unit lies at the very end of the ray.
        var depth = MathF.Abs(offset.Y) + height + GroundTolerance;
        var hasGround = physics.Raycast(origin, -Maths.Up, depth, _environmentLayerMask, out var ground, withTriggers: false);
        var rise = hasGround ? ground.Point.Y - position.Y : float.MinValue;

        var delta = offset.Flat();
        var isBlocked = !delta.IsZero()
            && physics.Raycast(origin, delta, delta.Length() + radius, _environmentLayerMask, out var wall, withTriggers: false)
            && wall.Distance <= radius;

        IsGrounded = rise >= offset.Y - GroundTolerance;
        transform.Position = position + (isBlocked ? Vector3.Zero : delta).WithY(MathF.Max(rise, offset.Y));
    }
}
