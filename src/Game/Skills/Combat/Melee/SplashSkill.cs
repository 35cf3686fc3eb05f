using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>An area attack around the unit.</summary>
public sealed class SplashSkill(IUnit unit, SplashSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<SplashSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(null);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Data.IsInvulnerable)
        {
            UnitUtils.MadeInvulnerable(Unit);
        }

        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.SplashAttack.AttackTrigger).Play();
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        if (Data.IsInvulnerable)
        {
            UnitUtils.MadeNonInvulnerable(Unit);
        }

        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.Animator.ShowEffect(Data.SplashEffectUnderFeet, Unit.Animator.FootPosition);
            Unit.CombatManager.TrySendDamage(ConstructDamage(Data.SplashAttack));
        }
    }
}
