using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>A jump that the stick steers. It never lands: what speed is left goes on into the fall.</summary>
public sealed class JumpSkill(IUnit unit, JumpSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<JumpSkillModel>(unit, data, configProviderService)
{
    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private Vector3 _cachedVelocity;

    public override bool IsAvailable(string family, ButtonState buttonState) => IsReady(family, buttonState);

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedVelocity = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState)
    {
        UnitBody.Velocity = _cachedVelocity;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        AirControl.FaceOffPillar(Unit, _cameraTransform);
        if (Data.JumpBeginAnimation is { } begin)
        {
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(begin).Play();
        }

        var flight = Unit.Animator.SetTrigger(Data.JumpFlyAnimation);
        TakeOff();
        ApplyGravity();
        yield return Fly(MathF.Max(flight, Data.IncreaseVelocityDuration));
        SkillComplete();
    }

    protected override void FinalizeSkill() => UnitUtils.ResetSkinLookDirection(Unit);

    private void TakeOff()
    {
        if (UnitBody.Transform is { } body)
        {
            var impulse = body.Up * Data.JumpVerticalVelocity + body.Forward * GetHorizontalSpeed();
            UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity + impulse);
        }
    }

    private float GetHorizontalSpeed() =>
        Data.EnableInputControls ? AirControl.GetTakeOffSpeed(Unit, Data.HorizontalVelocityRange) : Data.JumpForwardVelocity;

    private IEnumerator Fly(float duration)
    {
        var clock = Runtime.Current.Clock;
        for (var elapsed = 0f; elapsed <= duration; elapsed += clock.FrameTime * clock.TimeScale)
        {
            UnitUtils.ResetSkinLookDirection(Unit);
            yield return null;
            if (Data.EnableInputControls)
            {
                AirControl.Steer(Unit, _cameraTransform, Data.RotateSpeed, Data.JoystickExtraSpeed);
            }

            UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity);
            UnitBody.ApplyVelocity(clock.FrameTime);
        }
    }
}
