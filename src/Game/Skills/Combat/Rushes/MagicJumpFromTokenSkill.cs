using System.Collections;
using Skyline.Configuration;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>An invulnerable leap onto the target, with a marker on the ground and an area hit on landing.</summary>
public sealed class MagicJumpFromTokenSkill(
    IUnit unit, MagicJumpSkillModel data, IConfigProviderService configProviderService, IPlayerProvider playerProvider)
    : TargetFromTokenSkill<MagicJumpSkillModel>(unit, data, configProviderService, playerProvider)
{
    private static readonly UnitAttribute[] FlyingUpAttributes = [UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp];

    private readonly MagicJumpController _magicJump = unit.Body.Transform!.Require<MagicJumpController>();

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override void OnPlayerChanged() => _magicJump.SetJumpTarget(Target);

    protected override IEnumerator SkillSequence()
    {
        yield return Crouch();
        yield return Fly();

        Unit.State.ResetThreat();
        Unit.Animator.ShowEffect(Data.LandEffect, Unit.Animator.FootPosition);
        Unit.Animator.ShowDustEffectLand();
        Unit.Shadow.ChangeVisibility(true);
        yield return StartTrigger(Data.LandAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        UnitUtils.MadeNonInvulnerable(Unit);
        UnregisterAnimatorEvents();
        UnitUtils.RestoreLayer(Unit);
        UnitBody.Gravity = true;
        Unit.State.Attributes.TryRemove([.. FlyingUpAttributes, UnitAttributesUtility.PreparingToJump]);
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.CombatManager.TrySendDamage(ConstructDamage(Data.LandAttack));
        }
    }

    private IEnumerator Crouch()
    {
        UnitBody.Gravity = false;
        Unit.State.Attributes.TryApply(UnitAttributesUtility.PreparingToJump);
        UnitUtils.MadeInvulnerable(Unit);
        FaceTarget();
        yield return UnitUtils.StartThreatAnimation(Unit, Data.JumpBeginAnimation, threatScale: 0.5f);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.PreparingToJump);
        UnitUtils.UseSkillLayer(UnitBody);
    }

    private IEnumerator Fly()
    {
        Unit.State.Attributes.TryApply(FlyingUpAttributes);
        Unit.Shadow.ChangeVisibility(false);

        var duration = Unit.Animator.GetDuration(Data.FlyAnimation) * Data.FlyAnimationDurationMultiplier;
        _magicJump.Jump(Target, Data, duration);
        Unit.Animator.SetTrigger(Data.FlyAnimation);
        yield return CoroutineExtention.StartLerp(duration, t =>
        {
            UnitUtils.SetAttackThreatProgress(Unit, (t + 1f) * 0.5f);
            FaceTarget();
        });

        UnitUtils.RestoreLayer(Unit);
        Unit.State.Attributes.TryRemove(FlyingUpAttributes);
    }

    private void FaceTarget() => MovementUtility.LookAtTarget(Unit.Movement, Target?.Body.Transform, ignoreState: true);
}
