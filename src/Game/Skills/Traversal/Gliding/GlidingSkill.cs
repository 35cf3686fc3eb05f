using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Animation.Wings;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Gliding;

/// <summary>Spreads a hero's wings: at once in the air, after a launch from the ground.</summary>
public sealed class GlidingSkill(IUnit unit, GlidingSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<GlidingSkillModel>(unit, data, configProviderService)
{
    private readonly SceneObject? _cameraTransform = Runtime.Current.Cameras.Output.Object;
    private Vector3 _cachedVelocity;

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedVelocity = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState)
    {
        Unit.CombatManager.ReactionManager.InterruptAll();
        UnitBody.Velocity = _cachedVelocity;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Unit.State.IsOnGround)
        {
            AirControl.FaceOffPillar(Unit, _cameraTransform);
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.JumpBeginAnimation).Play();
            yield return Launch();
        }

        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        Unit.Animator.ToggleTrigger(WingsSuit.ShowWingsTrigger);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.GlidingInAir);
        base.OnSkillComplete();
    }

    protected override void FinalizeSkill() => UnitUtils.ResetSkinLookDirection(Unit);

    private IEnumerator Launch()
    {
        var clock = Runtime.Current.Clock;
        var duration = MathF.Max(Data.IncreaseVelocityDuration, Unit.Animator.SetTrigger(Data.JumpFlyAnimation));
        var impulse = UnitBody.Transform!.Up * Data.JumpVerticalVelocity + UnitBody.Forward * Data.JumpForwardVelocity;
        UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity + impulse);
        ApplyGravity();
        for (var elapsed = 0f; elapsed <= duration; elapsed += clock.FrameTime * clock.TimeScale)
        {
            UnitUtils.ResetSkinLookDirection(Unit);
            yield return null;
            UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity);
            UnitBody.ApplyVelocity(clock.FrameTime);
        }
    }
}
