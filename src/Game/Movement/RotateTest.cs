using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Movement;

/// <summary>Debug aid: rotates a unit toward a point each time it is enabled.</summary>
public sealed class RotateTest : Component
{
    public Vector3 Dir { get; set; }

    public required AbstractUniversalMovement Movement { get; init; }

    protected override void OnEnabled() => Movement.LookAtTarget(Dir, ignoreState: true);
}
