using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Movement;

/// <summary>A developer's aid: turns a unit to a point each time it is switched on.</summary>
public sealed class RotateTest : Component
{
    public Vector3 Dir { get; set; }

    public required AbstractUniversalMovement Movement { get; init; }

    protected override void OnEnabled() => Movement.LookAtTarget(Dir, ignoreState: true);
}
