using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Holds a falling hero on a wall for a while, by each hand in turn. Its argument is the direction into the wall.</summary>
public sealed class WallHangingSkill(
    IUnit unit, WallHangingSkillModel data, IConfigProviderService configProviderService, ICameraManager cameraManager,
    IInputManager inputs)
    : AbstractActiveSkill<WallHangingSkillModel>(unit, data, configProviderService)
{
    private readonly InputActionState _jumpInput = inputs.States.GetActionState(data.JumpSkill.SkillFamily);
    private Vector3 _surfaceInversedNormal;
    private bool _isLeftHand;
    private float _delayTime;

    private IActiveSkill JumpSkill => Unit.CombatManager.ActiveSkills.Get(Data.JumpSkill);

    /// <summary>The stick's last direction stays when the hero loses control, such as by winning a mission.</summary>
    private bool CanAutoJump => Data.EnableAutoJump
        && Unit.State is { DisableMovementInput: false, StickDirection: var stick }
        && !stick.IsZero()
        && JumpSkill != ActiveSkillsManager.EmptySkill;

    protected override void InitializeParameters(object[] args) =>
        _surfaceInversedNormal = args is [Vector3 intoWall, ..] ? intoWall : UnitBody.Forward;

    protected override void OnUse(ButtonState buttonState)
    {
        UnitBody.Velocity = Vector3.Zero;
        _isLeftHand = !_isLeftHand;
        JumpSkill.SetParameters(0, _isLeftHand);
        _jumpInput.OnSetState += SetJumpState;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        cameraManager.SetCamera(CameraType.WallHanging);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.WallHanging);
        UnitBody.Forward = _surfaceInversedNormal.Flat();
        var duration = Unit.Animator.SetTrigger(_isLeftHand ? Data.StartLeftHangingAnimation : Data.StartRightHangingAnimation);
        yield return Wait.Seconds(duration * Data.HangingAnimationScale);

        var waitingTime = Data.HangingTime - duration * (1f - Data.HangingAnimationScale);
        for (_delayTime = 0f; _delayTime < waitingTime; _delayTime += Runtime.Current.Clock.FrameTime)
        {
            if (CanAutoJump)
            {
                // The leap first: it must still see the hero hanging.
                JumpSkill.Use(ButtonState.None, 0, _isLeftHand);
                Interrupt();
                yield break;
            }

            yield return null;
        }

        Unit.State.Attributes.TryApply(UnitAttributesUtility.WallHangingBlocked);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallHanging);
        UnitBody.Velocity = Vector3.Zero;
        _jumpInput.OnSetState -= SetJumpState;
    }

    private void SetJumpState(string action, ButtonState state, float duration)
    {
        if (state == ButtonState.Press)
        {
            _delayTime = 0f;
        }
    }
}
