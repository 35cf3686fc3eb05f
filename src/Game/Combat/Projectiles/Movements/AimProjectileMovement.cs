using Skyline.Combat.Projectiles.Targets;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Flies straight at the target's current position without rotating the projectile.</summary>
public sealed class AimProjectileMovement(ProjectileMovementConfig movementConfig, IProjectileTarget target)
    : ForwardProjectileMovement(movementConfig, target)
{
    protected override void OnUpdate() => MoveToNextPosition(Clock.FrameTime - SecondsFlown);

    protected override void OnFixedUpdate()
    {
        if (SecondsFlown > 0f)
        {
            MoveToNextPosition(Clock.StepTime);
        }

        CurrentVelocity = VelocityToTarget;

        // A second ahead, not a step: a frame that comes before the next step would find the projectile there already, and halt it.
        NextPosition = Transform.Position + CurrentVelocity;
        FindColliderInFront();
    }
}
