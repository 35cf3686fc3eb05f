using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Hovering;

/// <summary>A steered jump with its own landing, which turns into hovering as soon as its button is held.</summary>
public sealed class TolvarkJumpSkill(IUnit unit, TolvarkJumpSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<TolvarkJumpSkillModel>(unit, data, configProviderService)
{
    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private Vector3 _cachedVelocity;
    private bool _isHoldButtonStarted;

    private static Clock Clock => Runtime.Current.Clock;

    /// <summary>The ray misses an edge or a car that the body has come to rest on.</summary>
    private bool IsGroundFound => UnitBody.Velocity.Y <= 0f && (UnitBody.IsGrounded || Unit.Detector.HasRayHit(
        new Ray(UnitBody.ColliderCenter, -UnitBody.Transform!.Up),
        Data.LandingHeight + 0.5f * UnitBody.Height,
        ((ILayersConfig)Unit.Movement.Settings).NotFlyableLayer));

    public override bool IsAvailable(string family, ButtonState buttonState) => IsReady(family, buttonState);

    public override bool TryContinue(ButtonState buttonState)
    {
        if (buttonState == ButtonState.Hold && !_isHoldButtonStarted)
        {
            _isHoldButtonStarted = true;
            Unit.State.Attributes.TryApply(UnitAttributesUtility.FloatInAir);
        }

        return false;
    }

    protected override void OnBeforeUse(ButtonState buttonState)
    {
        _isHoldButtonStarted = false;
        _cachedVelocity = UnitBody.Velocity;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        Unit.CombatManager.ReactionManager.InterruptAll();
        UnitBody.Velocity = _cachedVelocity;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Data.JumpCondition.IsPassed(Unit))
        {
            if (Data.FloatInAirCondition.IsPassed(Unit))
            {
                Unit.State.Attributes.TryApply(UnitAttributesUtility.FloatInAir);
            }
            else
            {
                if (Data.JumpBeginAnimation is { } begin)
                {
                    yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(begin).Play();
                }

                TakeOff();
                yield return Fly();
                yield return Land();
            }
        }

        SkillComplete();
    }

    private void TakeOff()
    {
        var speed = Data.EnableInputControls ? AirControl.GetTakeOffSpeed(Unit, Data.HorizontalVelocityRange) : Data.JumpForwardVelocity;
        UnitUtils.TurnVelocityToForward(
            Unit, UnitBody.Velocity + UnitBody.Transform!.Up * Data.JumpVerticalVelocity + UnitBody.Forward * speed);
        Unit.Animator.SetTrigger(Data.JumpFlyAnimation);
        ApplyGravity(asLongAs: () => !_isHoldButtonStarted);
    }

    private IEnumerator Fly()
    {
        while (!_isHoldButtonStarted && !IsGroundFound)
        {
            UnitUtils.ResetSkinLookDirection(Unit);
            yield return null;
            if (Data.EnableInputControls)
            {
                AirControl.Steer(Unit, _cameraTransform, Data.RotateSpeed, Data.JoystickExtraSpeed);
                AirControl.LimitHorizontalSpeed(UnitBody, Unit.Movement.Settings.Stats.RunSpeed);
            }

            UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity);
            UnitBody.ApplyVelocity(Clock.FrameTime);
        }
    }

    private IEnumerator Land()
    {
        if (_isHoldButtonStarted)
        {
            yield break;
        }

        var duration = Unit.Animator.SetTrigger(Data.JumpLandingAnimation) * Data.LandingTimeReduce;
        duration = UnitBody.HorizontalVelocity.IsZero() ? duration : 0f;
        for (var elapsed = 0f; elapsed <= duration && !_isHoldButtonStarted; elapsed += Clock.FrameTime * Clock.TimeScale)
        {
            UnitUtils.ResetSkinLookDirection(Unit);
            yield return null;
            UnitBody.ApplyVelocity(Clock.FrameTime);
        }
    }
}
