using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Holds the webbed enemy still, leaps at it along an arc and strikes it.</summary>
public sealed class WebStrikeSkill(IUnit unit, WebStrikeSkillModel data, IConfigProviderService configProviderService)
    : AbstractWebSkill<WebStrikeSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedEnemy);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var jump = Data.Jump;
        TurnToEnemy();
        Unit.Movement.DisableRootMotion = true;
        SelectedEnemy?.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
        SelectedEnemy?.Movement.StopMove();
        yield return StartTrigger(jump.JumpPrepareTrigger);

        RemoveWebRope();
        yield return Fly(Unit.Animator.SetTrigger(jump.JumpTrigger));

        Unit.Movement.DisableRootMotion = false;
        RemoveWebMeshDuringTime(CocoonFadeDuration);
        SelectedEnemy?.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);
        yield return Wait.Seconds(Unit.Animator.SetTrigger(jump.JumpDamageTrigger) * jump.DamageAnimationTimeScale);

        UnitBody.MoveAnimatorToBody();
        SkillComplete();
    }

    protected override void AttackEnded()
    {
        RemoveWebRope();
        UnregisterAnimatorEvents();
        Unit.Movement.DisableRootMotion = false;
        UnitBody.MoveBodyToAnimator();
        SelectedEnemy = null;
    }

    protected override void OnSkillComplete() => AttackEnded();

    protected override void OnInterrupt()
    {
        SelectedEnemy?.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        AttackEnded();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.SendDamageTo(SelectedEnemy, ConstructDamage(Data.Jump.StrikeDamage));
        }
    }

    private IEnumerator Fly(float duration)
    {
        var jump = Data.Jump;
        var start = UnitBody.Position;
        var height = jump.JumpHeight * jump.JumpMaxHeightFunction.Evaluate(UnitUtils.DistanceBetweenCenters(Unit, SelectedEnemy));
        Unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        for (var elapsed = 0f; elapsed < duration && SelectedEnemy is { } enemy;)
        {
            elapsed = MathF.Min(elapsed + Runtime.Current.Clock.FrameTime, duration);
            var fraction = Math.Clamp(jump.JumpAceleration.Evaluate(elapsed / duration), 0f, 1f);
            var arc = Math.Clamp(jump.JumpCurve.Evaluate(elapsed / duration), 0f, 1f);
            UnitBody.ForceMoveTo(Vector3.Lerp(start, GetPlayerDestinationPoint(enemy), fraction) + Maths.Up * (arc * height));
            yield return null;
        }

        Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
    }

    private Vector3 GetPlayerDestinationPoint(IUnit enemy) =>
        enemy.Body.Position - UnitUtils.DirectionTo(Unit, enemy, UnitBody.Radius + enemy.Body.Radius).Flat();
}
