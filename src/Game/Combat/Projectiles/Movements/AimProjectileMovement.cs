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

        // A second ahead instead of a step: no frame then has to wait for the next step, and each still moves no faster than the speed.
        NextPosition = Transform.Position + CurrentVelocity;
        FindColliderInFront();
    }
}
