using Skyline.Combat.Projectiles.Targets;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Flies straight at the target's current position without rotating the projectile.</summary>
public sealed class AimProjectileMovement(ProjectileMovementConfig movementConfig, IProjectileTarget target)
    : ForwardProjectileMovement(movementConfig, target)
{
    protected override void OnUpdate() => MoveToNextPosition();

    protected override void OnFixedUpdate()
    {
        CurrentVelocity = VelocityToTarget;
        NextPosition = Transform.Position + CurrentVelocity;
        FindColliderInFront();
    }
}
