using System.Numerics;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Flies where the projectile points, and turns it towards the target.</summary>
public class ForwardProjectileMovement(ProjectileMovementConfig movementConfig, IProjectileTarget? target) : AbstractProjectileMovement
{
    private bool _hasTargetAhead;

    public override IProjectileTarget? Target => target;

    protected ProjectileMovementConfig Config => movementConfig;

    protected Vector3 CurrentVelocity { get; set; }

    /// <summary>Straight at the target, or ahead without one.</summary>
    protected Vector3 VelocityToTarget =>
        Config.Speed * (Target is { HasTarget: true } ? (Target.Position - Transform.Position).Normalized() : Transform.Forward);

    public override void SetProjectile(Projectile projectile)
    {
        base.SetProjectile(projectile);
        projectile.UnitTarget = Config.Target;
        projectile.TransformTarget = Config.Transform;
    }

    public override void OnMoveStop()
    {
        base.OnMoveStop();
        CurrentVelocity = Vector3.Zero;
    }

    protected override void OnUpdate()
    {
        MoveToNextPosition(Clock.FrameTime);
        AimToTarget();
        CurrentVelocity = Config.Speed * Transform.Forward;
    }

    protected override void OnFixedUpdate()
    {
        FinishStep();
        NextPosition = Transform.Position + CurrentVelocity * Clock.StepTime;
        FindColliderInFront();
    }

    /// <summary>Flies the rest of the last step, which the frames don't cover when several steps run before one of them.</summary>
    protected void FinishStep() => Transform.Position = NextPosition;

    protected void MoveToNextPosition(float seconds) =>
        Transform.Position = Maths.MoveTowards(Transform.Position, NextPosition, Config.Speed * seconds);

    protected void AimToTarget()
    {
        if (Target is not { HasTarget: true })
        {
            return;
        }

        var offset = Target.Position - Transform.Position;
        var isAhead = Vector3.Dot(offset, Transform.Forward) > 0f;
        if (_hasTargetAhead && !isAhead && Projectile.UnitTarget is null)
        {
            // It has missed, and flies on: it would whirl round whoever runs across its way.
            return;
        }

        // The first turn is a whole one: a shot that left along the muzzle would circle whoever stands close beside or behind it.
        var turn = CurrentVelocity == Vector3.Zero ? 1f : MathF.Min(Config.TurnToTargetSpeed * Clock.FrameTime, 1f);
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(offset), turn);
        _hasTargetAhead |= isAhead;
    }
}
