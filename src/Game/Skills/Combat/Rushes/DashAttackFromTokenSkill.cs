using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>An enemy dashes at a distant target, then plays a whole combo at it.</summary>
public sealed class DashAttackFromTokenSkill(
    IUnit unit, DashAttackSkillModel data, IConfigProviderService configProviderService, IPlayerProvider playerProvider)
    : TargetFromTokenSkill<DashAttackSkillModel>(unit, data, configProviderService, playerProvider)
{
    private int _currentAttackIndex;

    private bool HasAttacks => _currentAttackIndex < Data.AttackCombo.Attacks.Count;

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        Unit.Movement.DisableRootMotion = false;
        Unit.Animator.ApplyRootMotion = true;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var hasDashed = false;
        if (Target is { } target && UnitUtils.DistanceBetweenCenters(Unit, target) >= Data.MinimalDashDistance)
        {
            var damage = ConstructDamage(Data.DashConfig.Damage);
            yield return StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(Data.DashConfig, damage, target).Play();
            Unit.State.ResetThreat();
            hasDashed = true;
        }

        RegisterAnimatorEvents();
        var attacks = Data.AttackCombo.Attacks;
        for (var i = 0; i < attacks.Count; i++)
        {
            StateMachine.Enter<TurnToTarget, SceneObject?>(Target?.Body.Transform);
            yield return i == 0 && !hasDashed
                ? UnitUtils.StartThreatAnimation(Unit, attacks[i].AttackTrigger, () => _currentAttackIndex > 0)
                : StartTrigger(attacks[i].AttackTrigger);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        _currentAttackIndex = 0;
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && HasAttacks)
        {
            Unit.CombatManager.TrySendDamage(ConstructDamage(Data.AttackCombo.Attacks[_currentAttackIndex++]));
        }
    }
}
