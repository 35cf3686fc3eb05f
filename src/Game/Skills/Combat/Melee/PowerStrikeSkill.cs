using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Dashes to a distant target and plays one combo on it; with an upgrade it also hits the idle enemies around.</summary>
public sealed class PowerStrikeSkill(
    IUnit unit, PowerStrikeSkillModel data, ComboModel? combo, IConfigProviderService configProviderService)
    : AbstractActiveSkill<PowerStrikeSkillModel>(unit, data, configProviderService)
{
    /// <summary>The value of the stat that unlocks the bonus attack.</summary>
    private const float BonusUnlocked = 100f;

    private readonly ComboModel _combo = combo ?? new ComboModel();
    private int _currentAttackIndex;
    private IUnit? _target;

    public override Vector2 UsageRange => _combo.OptimalUsageDistance;

    private bool IsAttackPrepared => _currentAttackIndex < _combo.Attacks.Count;

    private IUnit? Target => _target is { IsExist: true } ? _target : null;

    protected override void OnUse(ButtonState buttonState)
    {
        _target = UnitSearcher.GetUnits() is [var first, ..] ? first : null;
        TryInitTarget(_target);
        RegisterAnimatorEvents();
        if (IsAttackPrepared)
        {
            StartSkillSequence();
            return;
        }

        DevLogs.LogError($"error while use attack index:{_currentAttackIndex} attacks count:{_combo.Attacks.Count}");
        Interrupt();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Target is { } target)
        {
            Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
            if (Data.DashConfig is { } dash && UnitUtils.DistanceBetweenCenters(Unit, target) >= Data.MinDashDistance)
            {
                var damage = ConstructDamage(dash.Damage);
                yield return StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(dash, damage, target).Play();
            }

            StateMachine.Enter<TurnToTarget, SceneObject?>(target.Body.Transform);
        }

        Unit.Animator.ApplyRootMotion = true;
        foreach (var attack in _combo.Attacks)
        {
            yield return StartTrigger(attack.AttackTrigger);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        _target = null;
        _currentAttackIndex = 0;
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && IsAttackPrepared)
        {
            SendDamage();
        }
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_SPECIAL_HIT)
        {
            TryStartExtraAttack();
        }
    }

    /// <summary>The first hit goes to the target alone; all later ones use the second attack, as an area attack.</summary>
    private void SendDamage()
    {
        var damage = ConstructDamage(_combo.Attacks[_currentAttackIndex]);
        var victims = _currentAttackIndex == 0 ? [] : Unit.CombatManager.TrySendDamage(damage);
        _currentAttackIndex = 1;
        if (Target is { } target && !victims.Contains(target))
        {
            Unit.CombatManager.SendDamage(damage, [target]);
        }
    }

    private void TryStartExtraAttack()
    {
        if (Unit.Stats.GetStat(StatsUtility.AIR_LAUNCH_BONUS_ATTACK) < BonusUnlocked)
        {
            return;
        }

        var damage = ConstructDamage(Data.BonusAttack).AsComboEnd();
        damage.Data.Attributes.Add(DamageAttributesUtility.DisableFacing);
        Unit.CombatManager.SendDamage(damage, [.. Unit.CombatManager.EnemyAround.Where(IsBonusVictim)]);
        Unit.Animator.ShowEffect(Data.BonusEffectUnderFeet, Unit.Animator.FootPosition);
    }

    private bool IsBonusVictim(IUnit enemy) =>
        UnitUtils.DistanceBetweenColliders(Unit, enemy) <= Data.BonusAttackRadius && !enemy.CombatManager.ReactionManager.HasActive;
}
