using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Leaps along a curve to land in front of the target, and strikes it.</summary>
public sealed class JumpAndHitSkill(IUnit unit, JumpAndHitSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<JumpAndHitSkillModel>(unit, data, configProviderService)
{
    private IUnit? _target;

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && FoundTargets.FirstIfExists() is not null;

    protected override void OnUse(ButtonState buttonState)
    {
        _target = FoundTargets.FirstIfExists();
        TryInitTarget(_target);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var jump = Data.Jump;
        StateMachine.Enter<TurnToTarget, SceneObject?>(_target?.Body.Transform);
        yield return StartTrigger(jump.JumpPrepareTrigger);
        if (_target is { IsExist: true } target)
        {
            yield return StateMachine.Enter<CurveJumpState, JumpData, ITargetPositionProvider>(
                jump, BuildTargetPositionProvider(target)).Play();
            yield return StartTrigger(jump.JumpDamageTrigger);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _target = null;
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.SendDamageTo(_target, ConstructDamage(Data.Jump.StrikeDamage));
        }
    }

    private ITargetPositionProvider BuildTargetPositionProvider(IUnit target) =>
        new TargetPositionProvider(target.Body.Transform).SetOffset(-(UnitBody.Radius + target.Body.Radius) * UnitBody.Forward);
}
