using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States;

/// <summary>Walking and running, of heroes and enemies alike.</summary>
public sealed class GroundedMovementState(IUnit unit, GroundedMovementSettings settings, ICameraManager cameraManager)
    : AbstractGroundedMovementState(unit, cameraManager)
{
    private static readonly UnitAttribute[] AttributesToRemoveOnExit =
        [UnitAttributesUtility.MovingToWall, UnitAttributesUtility.RunAccelerationReady];

    private static readonly UnitAttribute[] AttributesToRemoveOnEnter =
    [
        UnitAttributesUtility.ForceInBattle, UnitAttributesUtility.FloatInAir, UnitAttributesUtility.GlidingInAir,
        UnitAttributesUtility.RunAccelerationReady, UnitAttributesUtility.BackflipStarted,
    ];

    private float _speedScale;
    private double _lastStandingTime;

    /// <summary>Stored in the unit's movement, so that it survives a jump or an attack.</summary>
    private float Speed
    {
        get => Movement.CachedGroundedSpeed;
        set => Movement.CachedGroundedSpeed = value;
    }

    private bool IsRunBlocked => Attributes.Has(UnitAttributesUtility.BlockRunAnimation);

    public override void Enter()
    {
        Body.Forward = Body.Forward.Flat();
        _lastStandingTime = Runtime.Current.Clock.UnslowedTime;
        Attributes.TryRemove(AttributesToRemoveOnEnter);
        RestoreLayer();
        _speedScale = Movement.SpeedScale;
        Speed = MathF.Min(Body.HorizontalVelocity.Length(), Movement.WalkSpeed);

        // Root motion drives the body: starting from 0, a landing hero would stop dead for a frame.
        UpdatePace();
        base.Enter();
    }

    public override void Exit()
    {
        base.Exit();
        var isAccelerating = State.ReadyToRunAcceleration;
        if (!isAccelerating)
        {
            Body.Velocity *= settings.ExitStateScaleVelocity;
            ForgetRequest();
        }

        Attributes.TryRemove(AttributesToRemoveOnExit);
        MovementUtility.RemoveMovingAttribute(State);
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        // A blow may have kept the last run up a wall from beginning.
        Attributes.TryRemove(UnitAttributesUtility.BeginWallRunningFromGround);
        var pace = IsRunBlocked ? 1f : Animator.MovementSpeed;
        UpdateGround();
        if (FindWebShotTarget() is { } target)
        {
            lookDirection = (target.TargetPosition - Body.Position).ToHorizontalVector2().Normalized();
            moveDirection = CameraUtility.ConvertToCameraDirection(State.PureStickDirection, CameraManager.PlayerCamera.Forward);
        }

        UpdateSpeed(moveDirection, speed);
        if (moveDirection.IsZero() || lookDirection.IsZero() || Speed <= 0f)
        {
            _lastStandingTime = Runtime.Current.Clock.UnslowedTime;
            StandStill(moveDirection, Animator.MovementSpeed);
            Walk(Body.Forward * (pace * Speed), Body.CalculatedMaxFallSpeed);
            if (Speed == 0f)
            {
                StepBackFromEdge();
            }

            return;
        }

        if (TryStartWallRunning(settings.WallRunningMaxAngle, ignoreJoystick: false, settings.WallRunningStartDelay))
        {
            Attributes.TryApply(UnitAttributesUtility.BeginWallRunningFromGround);
            Body.ApplyVelocity(FrameTime);
            return;
        }

        Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        MarkMoving(Speed);
        ArmAcceleratedRun();
        Turn(lookDirection, Stats.RotateAcceleration * FrameTime);
        Walk(moveDirection.ToVector3() * (pace * Speed), Body.CalculatedMaxFallSpeed);
        UpdateAnimatorDirection(lookDirection, MathF.Abs(pace));
        if (Movement.Settings.EnableClimbing)
        {
            TryStartClimbing();
        }
    }

    /// <summary>Whoever is hit out of a fall stands again without having lain on the ground, and blows around him would miss him.</summary>
    private void RestoreLayer()
    {
        if (Attributes.Has(UnitAttributesUtility.RestoreUnitLayerOnGroundHit))
        {
            Attributes.TryRemove(UnitAttributesUtility.RestoreUnitLayerOnGroundHit);
            UnitUtils.RestoreLayer(Unit);
        }
    }

    /// <summary>A hero who shoots webs in a fight strafes, facing his target.</summary>
    private ISkillTarget? FindWebShotTarget() =>
        State.InBattle.Value && Skills.RunningSkill is WebShotSkill { SkillTarget: { HasTarget: true } target } ? target : null;

    private void UpdateSpeed(Vector2 moveDirection, float speed)
    {
        var target = moveDirection.IsZero() ? 0f : _speedScale * speed;
        var step = Speed < target ? Stats.MovementSpeedAcceleration : Stats.MovementSpeedFading;
        Speed = speed == 0f ? 0f : Maths.MoveTowards(Speed, target, step * FrameTime);
        UpdatePace();
    }

    private void UpdatePace() =>
        Animator.MovementSpeed = IsRunBlocked ? 0f : Maths.InverseLerp(0f, Movement.MaxSpeed, Speed);

    private void ArmAcceleratedRun()
    {
        if (settings.TimeUntilAccelerate >= 0f && Runtime.Current.Clock.UnslowedTime - _lastStandingTime >= settings.TimeUntilAccelerate)
        {
            Attributes.TryApply(UnitAttributesUtility.RunAccelerationReady);
        }
    }
}
