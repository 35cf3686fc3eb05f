using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Animation.Wings;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States.Gliding;

/// <summary>Wing flight: the stick steers as in an aircraft, a dive gains speed and a climb spends it.</summary>
public sealed class ValdricFlightMovementState(
    IUnit unit, ValdricFlightMovementSettings settings, ICameraManager cameraManager, IRotationInput rotationInput)
    : AbstractMovementState(unit)
{
    /// <summary>The speed at which the trails have full power.</summary>
    private const float TrailSpeed = 30f;

    /// <summary>Smaller sideways parts of the flight direction don't roll the body.</summary>
    private const float RollThreshold = 0.04f;

    private const float TurnThreshold = 0.001f;

    private static readonly UnitAttribute[] FlightAttributes = [UnitAttributesUtility.GlidingInAir, UnitAttributesUtility.FloatInAir];

    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private float _horizontalMovementDuration;
    private float _rightRoll;
    private float _leftRoll;
    private Vector3? _saveVelocity;

    public override void Enter()
    {
        var isSlow = Body.HorizontalVelocity.Length() < settings.MinimalHorizontalSpeedOnStart;
        Body.Velocity = Body.Forward * (isSlow ? settings.MinimalHorizontalSpeedOnStart : Body.Velocity.Length());
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsGroundedParameterHash, false);
        if (!State.GlidingInAir)
        {
            Animator.ToggleTrigger(WingsSuit.ShowWingsTrigger);
        }

        Attributes.TryApply(FlightAttributes);
        UnitUtils.SetDecorCollisions(false);
        cameraManager.SetCamera(CameraType.Gliding);
        Unit.Events.Subscribe<PlayerDisableSignal>(OnPlayerDisableSignal);
    }

    public override void Exit()
    {
        Animator.MovementSpeed = 1f;
        Attributes.TryRemove(FlightAttributes);
        UnitUtils.SetDecorCollisions(true);
        Body.Velocity = Body.HorizontalVelocity;
        Unit.Events.Unsubscribe<PlayerDisableSignal>(OnPlayerDisableSignal);
        _saveVelocity = null;

        // Skills and reactions expect an upright body.
        Body.Transform?.Rotation = Maths.Euler(0f, Maths.Heading(Body.Forward), 0f);
        if (Animator.Wings is { } wings)
        {
            wings.LeftTrailPower = wings.RightTrailPower = 0f;
        }
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var angle = Maths.Angle(Maths.Up, Body.Forward);
        _horizontalMovementDuration = settings.IsUnitHorizontal(angle) ? _horizontalMovementDuration + FrameTime : 0f;
        if (_saveVelocity is { } saved)
        {
            Body.Velocity = saved;
            _saveVelocity = null;
            cameraManager.SetCamera(CameraType.Gliding);
        }

        var (velocity, direction) = settings.GetSpeedAndDirection(Unit, GetTargetDirection(), angle, _horizontalMovementDuration);
        var roll = TurnAndRoll(Body.Transform!, direction);
        UpdateTrails(roll);
        Body.Velocity = velocity;
        Body.ApplyVelocity(FrameTime);
        Body.Move(Maths.Up * (-settings.GetDownForce(angle) * FrameTime));
        UpdateAnimator(State.PureStickDirection.IsZero() ? roll : State.PureStickDirection.X, velocity);
        if (TryStartWallRunning(90f, ignoreJoystick: true, delay: 0f))
        {
            return;
        }

        if (State.IsOnGround)
        {
            Attributes.TryApply(UnitAttributesUtility.Landing);
        }
        else
        {
            Attributes.TryRemove(UnitAttributesUtility.Landing);
        }
    }

    private void OnPlayerDisableSignal(PlayerDisableSignal signal) => _saveVelocity = Body.Velocity;

    private Vector3 GetTargetDirection()
    {
        var stick = State.PureStickDirection;
        if (stick.IsZero())
        {
            return rotationInput.IsScreenTouched.Value && _cameraTransform is { } camera ? camera.Forward : Body.Forward.Flat();
        }

        var attack = settings.AngleOfAttackByInput.Evaluate(stick.Y);
        var planar = CameraUtility.ConvertToCameraDirection(
            new Vector2(settings.XAxisProgress.Evaluate(stick.X), MathF.Abs(attack)), cameraManager.PlayerCamera.Forward);
        return new Vector3(planar.X, settings.InvertPullControl ? attack : -attack, planar.Y);
    }

    /// <summary>Returns the side of the turn: -1, 0 or 1.</summary>
    private float TurnAndRoll(SceneObject body, Vector3 direction)
    {
        var roll = Maths.ToEuler(body.LocalRotation).Z;
        if (!direction.IsZero() && Vector3.DistanceSquared(direction, body.Forward) > TurnThreshold)
        {
            // The turn leaves the roll alone, or it would undo the banking every frame.
            var unrolled = Maths.LookRotation(body.Forward);
            body.Rotation = Maths.RotateTowards(unrolled, Maths.LookRotation(direction), settings.TurnSpeed * FrameTime);
        }

        var aside = Vector3.Dot(direction, body.Right);
        var side = MathF.Abs(aside) <= RollThreshold ? 0f : MathF.Sign(aside);
        roll = Maths.MoveTowards(Maths.DeltaAngle(0f, roll), -side * settings.TargetRoll, settings.RollSpeed * FrameTime);
        body.LocalRotation = Maths.Euler(Maths.ToEuler(body.LocalRotation) with { Z = roll });
        return side;
    }

    private void UpdateTrails(float roll)
    {
        if (Animator.Wings is not { } wings)
        {
            return;
        }

        var (change, power) = (settings.RollTrailEffectChangeSpeed * FrameTime, Body.Velocity.Length() / TrailSpeed);
        _rightRoll = Maths.MoveTowards(_rightRoll, MathF.Max(-roll, 0f), change);
        _leftRoll = Maths.MoveTowards(_leftRoll, MathF.Max(roll, 0f), change);
        wings.LeftTrailPower = power + _leftRoll;
        wings.RightTrailPower = power + _rightRoll;
    }

    private void UpdateAnimator(float roll, Vector3 velocity)
    {
        Animator.ForwardTilt = settings.GetAnimationTilt(Body.Forward);
        Animator.MovementSpeed = Body.Velocity.LengthSquared();
        Animator.MovementDirection = Vector2.Lerp(
            Animator.MovementDirection,
            new Vector2(roll, settings.GetAnimatorMoveSpeed(velocity)),
            MathF.Min(settings.AnimationChangeSpeed * FrameTime, 1f));
    }
}
