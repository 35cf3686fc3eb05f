using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>The speed and the targets of a projectile's flight.</summary>
public readonly record struct ProjectileMovementConfig
{
    /// <summary>In metres per second.</summary>
    public float Speed { get; init; }

    /// <summary>
    /// The fraction of the angle to the target that is turned per second. Only <see cref="ForwardProjectileMovement"/> reads it: whatever
    /// flies by <see cref="AimProjectileMovement"/>, such as a torpedo, always heads straight for its target.
    /// </summary>
    public float TurnToTargetSpeed { get; init; }

    /// <summary>Becomes the projectile's <see cref="Projectile.UnitTarget"/>.</summary>
    public IUnit? Target { get; init; }

    /// <summary>Whom a curved flight turns to when its target dies.</summary>
    public IReadOnlyList<IUnit?>? Targets { get; init; }

    /// <summary>The initial heading of a curved flight.</summary>
    public Vector3 ForwardDirection { get; init; }

    /// <summary>The side to which a curved flight bulges.</summary>
    public Vector3 SideDirection { get; init; }

    /// <summary>Becomes the projectile's <see cref="Projectile.TransformTarget"/>, which nothing reads.</summary>
    public SceneObject? Transform { get; init; }
}
