using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>
/// A leap whose height grows with the time that its button was held. Its arguments are that time and the hand on the wall.
/// </summary>
public sealed class GromdarJumpSkill(IUnit unit, GromdarJumpSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<GromdarJumpSkillModel>(unit, data, configProviderService)
{
    private const float StandstillSqrSpeed = 0.1f;

    /// <summary>In body heights: just above the head.</summary>
    private const float WallRayHeight = 1.1f;

    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private readonly float _tapDuration = (configProviderService.Get<PlayerInputSettings>() ?? new PlayerInputSettings()).HoldDelay;
    private float _targetHeight;
    private Vector3 _horizontalVelocity;
    private Vector3 _joystickExtraVelocity;
    private bool _useLeftWallJumpAnimation;
    private Coroutine? _climb;

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    protected override void InitializeParameters(object[] args)
    {
        var holdTime = args is [float seconds, ..] ? seconds : 0f;
        holdTime = holdTime < _tapDuration ? _tapDuration : MathF.Min(holdTime, Data.HighJumpHoldTime);
        _targetHeight = MathF.Min(Data.MinJumpHeight * holdTime / _tapDuration, Data.MaxJumpHeight);
        if (args is [_, bool isLeftHand, ..])
        {
            _useLeftWallJumpAnimation = isLeftHand;
        }
    }

    protected override void OnBeforeUse(ButtonState buttonState)
    {
        var isHanging = UnitUtils.HasAttribute(Unit, UnitAttributesUtility.WallHanging);
        var velocity = UnitBody.HorizontalVelocity;
        _horizontalVelocity = isHanging || Vector3.Dot(velocity, UnitBody.Forward) <= 0f ? Vector3.Zero : velocity;
        var right = UnitBody.Transform!.Right.Flat();
        _joystickExtraVelocity = isHanging && Data.EnableStickBasedJumpDirection
            ? right * (Vector3.Dot(Unit.State.StickDirection.ToVector3(), right) * Data.StickHorizontalSpeed)
            : Vector3.Zero;
    }

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        var isStandstill = _horizontalVelocity.LengthSquared() <= StandstillSqrSpeed;
        var (isGrounded, isLeftHand) = (Unit.State.IsOnGround, _useLeftWallJumpAnimation);
        UnitUtils.SetDecorCollisions(false);
        Unit.Animator.SetAnimatorBool(UnitAnimatorUtility.IsGroundedParameterHash, false);
        var duration = Unit.Animator.SetTrigger(Data.GetPrepareJumpAnimation(isStandstill, isGrounded, isLeftHand));
        for (var elapsed = 0f; elapsed < duration; elapsed += FrameTime)
        {
            // The run has moved him in this frame already.
            yield return null;
            UnitBody.ApplyVelocity(FrameTime);
        }

        var verticalSpeed = MathF.Sqrt(2f * _targetHeight * Unit.Settings.GravityAcceleration);
        UnitUtils.TurnVelocityToForward(Unit, _horizontalVelocity.WithY(verticalSpeed));
        UnitBody.Velocity += _joystickExtraVelocity;
        ApplyGravity();
        _climb = Runtime.Current.Coroutines.Start(Climb());
        if (Data.GetTransitionJumpAnimation(isStandstill, isGrounded, isLeftHand) is { } transition)
        {
            yield return StartTrigger(transition);
        }

        Data.PlayFlyAnimation(Unit.Animator, isStandstill, isGrounded, isLeftHand);
        yield return _climb;
        if (UnitUtils.HasAttribute(Unit, UnitAttributesUtility.ControlledByJoystick))
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.RunAccelerationReady);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _climb?.Stop();
        UnitUtils.SetDecorCollisions(true);
    }

    private IEnumerator Climb()
    {
        while (UnitBody.Velocity.Y >= Data.VelocityToExit)
        {
            UnitUtils.ResetSkinLookDirection(Unit);
            yield return null;
            if (!Unit.IsExist)
            {
                yield break;
            }

            if (Data.EnableInputControls)
            {
                Steer();
            }

            SlideOffWall();
            UnitBody.ApplyVelocity(FrameTime);
        }
    }

    private void Steer()
    {
        UnitUtils.RotateByInput(Unit, Unit.State.MoveDirection, _cameraTransform, Data.RotateSpeed);
        if (UnitBody.HorizontalVelocity.Length() < Unit.Movement.WalkSpeed && !Unit.Detector.HasWallForward(out _))
        {
            AirControl.Steer(Unit, _cameraTransform, Data.RotateSpeed, Data.JoystickExtraSpeed);
            AirControl.LimitHorizontalSpeed(UnitBody, Data.AccelerateSettings.MaxSpeed * Data.MaxJumpHeight);
        }
    }

    private void SlideOffWall()
    {
        var ray = new Ray(UnitBody.Position + UnitBody.Transform!.Up * (WallRayHeight * UnitBody.Height), UnitBody.Forward);
        if (Unit.Detector.HasRayHit(ray, UnitBody.Radius, ((ILayersConfig)Unit.Movement.Settings).CollisionLayer, out var wall))
        {
            UnitBody.Velocity = (wall.Normal * (wall.Distance / UnitBody.Radius)).WithY(UnitBody.Velocity.Y);
        }
    }
}
