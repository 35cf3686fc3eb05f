using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Movement.States;

/// <summary>Falling: the player steers a little, catches walls, and lands once the ground is near.</summary>
public sealed class FreeFallMovementState : AbstractFallMovementState
{
    /// <summary>Stick and camera together are shorter than this within 20 degrees of straight back.</summary>
    private const float LeastTurn = 0.35f;

    private static readonly UnitAttribute[] WebJumpAttributes =
        [UnitAttributesUtility.PlayingWebJumpAnimation, UnitAttributesUtility.PlayingJumpAnimation];

    private static readonly UnitAttribute[] AttributesToRemoveOnExit =
        [UnitAttributesUtility.BackflipStarted, UnitAttributesUtility.Falling, UnitAttributesUtility.WallHangingBlocked];

    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration;
    private readonly int _fallingStateKey;
    private readonly int _beginFallTriggerKey;
    private Vector2 _horizontalVelocity;
    private float _maxHorizontalSpeed;
    private bool _isFallAnimationToggled;

    public FreeFallMovementState(
        IUnit unit, FreeFallMoveStateSettings settings, ICameraManager cameraManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
        : base(unit, settings, cameraManager)
    {
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
        _fallingStateKey = Engine.Animation.Animator.HashName(settings.FallingStateKey);
        _beginFallTriggerKey = Engine.Animation.Animator.HashName(settings.BeginFallTrigger + "Id");
        AddSkill(settings.WallHangingSkill);
    }

    /// <summary>A jump that still goes up shows its own animation.</summary>
    private bool IsPlayingWebJumpAnimation =>
        Attributes.HasAny(WebJumpAttributes)
        && !Attributes.Has(UnitAttributesUtility.Landing)
        && (Body.Velocity.Y > 0f || Attributes.Has(UnitAttributesUtility.BackflipStarted));

    public override void Enter()
    {
        Animator.ResetTrigger(UnitAnimatorUtility.IdleStyleTrigger);
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsGroundedParameterHash, false);
        Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        Attributes.TryApply(UnitAttributesUtility.Falling);
        MovementUtility.RemoveMovingAttribute(State);
        StopAnimator();
        _maxHorizontalSpeed = MathF.Max(Settings.MaximalHorizontalVelocity, Body.Velocity.Length());
        _horizontalVelocity = StartVelocity();
        if (!IsPlayingWebJumpAnimation)
        {
            ToggleFallAnimation();
        }
    }

    public override void Exit()
    {
        _isFallAnimationToggled = false;
        Attributes.TryRemove(AttributesToRemoveOnExit);
        UnitUtils.RestoreLayer(Unit);
        if (HasActiveSkills)
        {
            // A skill has caught the hero just above the ground: the landing is off.
            Attributes.TryRemove(UnitAttributesUtility.Landing);
        }

        if (Vector3.Dot(Body.HorizontalVelocity, Body.Forward.Flat()) < 0f)
        {
            Body.Velocity = new Vector3(0f, Body.Velocity.Y, 0f);
        }

        if (Attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation))
        {
            Skills.RunningSkill?.Interrupt();
        }
    }

    public override void OnFixedUpdate()
    {
        Body.Velocity = _horizontalVelocity.ToVector3().WithY(Body.Velocity.Y);
        Body.ApplyGravity(Runtime.Current.Clock.StepTime);
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        Steer();
        Body.ApplyVelocity(FrameTime);
        if (TryHangOnWall()
            || TryStartClimbing()
            || TryStartWallRunning(Settings.WallRunningMaxAngle, ignoreJoystick: true, delay: 0f))
        {
            return;
        }

        var fallingState = FallingState;
        if (!IsPlayingWebJumpAnimation)
        {
            if (!_isFallAnimationToggled)
            {
                ToggleFallAnimation();
            }

            Animator.SetAnimatorFloat(_fallingStateKey, fallingState);
        }

        if (fallingState > Settings.MinFallingStateToLand)
        {
            TryLand();
        }
    }

    private Vector2 StartVelocity()
    {
        var velocity = Body.Velocity.ToHorizontalVector2();
        if (Attributes.Has(UnitAttributesUtility.BackflipStarted) || velocity.Length() >= Settings.MinimalHorizontalVelocity)
        {
            return velocity;
        }

        var direction = velocity.IsZero() ? Body.Forward.ToHorizontalVector2() : velocity;
        return direction.Normalized() * Settings.MinimalHorizontalVelocity;
    }

    private void Steer()
    {
        var units = Runtime.Current.Clock.FrameUnits;
        var speed = MathF.Max(_horizontalVelocity.Length() - Settings.AirHorizontalFriction * units, 0f);
        _horizontalVelocity = _horizontalVelocity.Normalized() * speed;
        var stick = State.StickDirection.Normalized();
        if (!stick.IsZero() && !State.DisableMovementInput && !Attributes.Has(UnitAttributesUtility.BlockAirControls))
        {
            Turn(stick);
            _horizontalVelocity += stick * (Settings.StickHorizontalAcceleration * units);
        }

        if (_horizontalVelocity.Length() > _maxHorizontalSpeed)
        {
            _horizontalVelocity = _horizontalVelocity.Normalized() * _maxHorizontalSpeed;
        }
    }

    /// <summary>
    /// The hero turns to between stick and camera, and the flight turns along. Who pulls straight back brakes: there the two cancel out, and
    /// the least move of either would send him off to one side.
    /// </summary>
    private void Turn(Vector2 stick)
    {
        var target = stick.ToVector3() + UnitUtils.GetCameraDirection(Runtime.Current.Cameras.Output.Object);
        if (target.Length() < LeastTurn || Body.Transform is not { } body)
        {
            return;
        }

        var rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(target), Settings.RotationSpeed * FrameTime);
        body.Forward = Vector3.Transform(Maths.Forward, rotation).Flat();

        // A backflip flies against its facing: following the facing would reverse it within one frame.
        var facing = body.Forward.ToHorizontalVector2();
        if (!Attributes.Has(UnitAttributesUtility.BackflipStarted) || Vector2.Dot(facing, _horizontalVelocity) >= 0f)
        {
            _horizontalVelocity = facing * _horizontalVelocity.Length();
        }
    }

    private void ToggleFallAnimation()
    {
        _isFallAnimationToggled = true;
        CameraManager.SetCamera(CameraType.Air);
        Animator.SetAnimatorFloat(_fallingStateKey, 0f);
        var variants = Settings.BeginFallIdVariants;
        var variant = _gameFeaturesConfiguration.IsFreeFallAnimationVariationEnabled
            ? RandomServiceProvider.GetDefault().Range(0, variants.Count)
            : 0;
        Animator.SetAnimatorInt(_beginFallTriggerKey, variants[variant]);
        Animator.ToggleTrigger(Settings.BeginFallTrigger);
    }

    private bool TryHangOnWall()
    {
        if (!_isFallAnimationToggled
            || Settings.WallHangingSkill is not { } skill
            || !CanStartWallHanging(Settings.WallRunningMaxAngle, out var wall))
        {
            return false;
        }

        Animator.ResetTrigger(Settings.BeginFallTrigger);
        Skills.Get(skill).Use(ButtonState.None, -wall.Normal);
        return true;
    }

    private void TryLand()
    {
        var landing = Landing;
        if (Body.Velocity.Y > 0f || HasActiveSkills || !(IsGroundNear(landing) || State.IsOnGround))
        {
            return;
        }

        if (landing.IsCrouchOnComplete)
        {
            Attributes.TryApply(UnitAttributesUtility.Crouch);
        }

        Attributes.TryApply(UnitAttributesUtility.Landing);
        _horizontalVelocity *= landing.HorizontalSpeedScaler;
        Body.Velocity = _horizontalVelocity.ToVector3().WithY(Body.Velocity.Y);
    }

    private bool IsGroundNear(FreeFallLandingConfig landing)
    {
        var down = new Ray(Body.ColliderCenter, -Body.Transform!.Up);
        return Unit.Detector.HasSphereHit(down, Body.Radius, landing.HeightForLanding + Body.Height * 0.5f, Layers.WalkableLayer);
    }
}
