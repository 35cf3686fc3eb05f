using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>An area attack around the unit.</summary>
public sealed class SplashSkill(IUnit unit, SplashSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<SplashSkillModel>(unit, data, configProviderService)
{
    private bool _isDamageSent;

    protected override void OnUse(ButtonState buttonState)
    {
        _isDamageSent = false;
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

        yield return UnitUtils.StartThreatAnimation(Unit, Data.SplashAttack.AttackTrigger, () => _isDamageSent);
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
            _isDamageSent = true;
            Unit.Animator.ShowEffect(Data.SplashEffectUnderFeet, Unit.Animator.FootPosition);
            Unit.CombatManager.TrySendDamage(ConstructDamage(Data.SplashAttack));
        }
    }
}
