/*
 * Launches one enemy upwards with a single hit, and with a high enough stat also strikes those
 * standing around. OnUse registers the animator events and starts SkillSequence, which turns to
 * the first found target and either dashes or plays the launch animation in place. The damage
 * itself is sent from AnimatorEventsListener when the hit event arrives, so both routes share it.
 * FinalizeSkill unregisters the events.
 */
using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Throws the nearest enemy into the air, after a dash if it is far.</summary>
public sealed class AirLauncherSkill(IUnit unit, AirLauncherSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<AirLauncherSkillModel>(unit, data, configProviderService)
{
    /// <summary>The value of the stat that unlocks the bonus attack.</summary>
    public const float BonusThreshold = 100f;

    private static readonly UnitAttribute[] DeadOrAirAttributes =
        [UnitAttributesUtility.Dead, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir, UnitAttributesUtility.LaunchingUp];

    /// <summary>
    /// Needs at least one attack in the combo; an empty list throws here.
    /// </summary>
    private DamageObject Launch => Data.AirLaunchCombo.Attacks[0];

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(FoundTargets is [var target, ..] ? target : null);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var target = FoundTargets is [var first, ..] ? first : null;
        if (target is not null)
        {
            Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
        }

        // The dash gets null for its damage, because the hit event sends the launch. Without a
        // target the animation plays on the spot.
        yield return target is not null && UnitUtils.DistanceBetweenCenters(Unit, target) >= Data.MinDashDistance
            ? StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(Data.DashConfig, null, target).Play()
            : StartTrigger(Launch.AttackTrigger);
        SkillComplete();
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            return;
        }

        // Searched anew at the moment of the hit, since units may have moved by then; the nearest
        // by collider gap may differ from the target he turned to.
        if (TrySearchTargets() && FoundTargets.MinBy(enemy => UnitUtils.DistanceBetweenColliders(Unit, enemy)) is { } nearest)
        {
            nearest.Movement.StopMove();
            Unit.SendDamageTo(nearest, ConstructDamage(Launch).AsComboEnd());
        }

        // Doesn't depend on the launch having hit anybody; a stat of exactly 100 is enough.
        if (Unit.Stats.GetStat(StatsUtility.AIR_LAUNCH_BONUS_ATTACK) >= BonusThreshold)
        {
            AttackEnemiesAround();
        }

        Unit.Movement.StopMove();
    }

    private void AttackEnemiesAround()
    {
        // Enemies that are dead, lying or airborne are left out.
        var victims = Unit.CombatManager.EnemyAround.Where(enemy =>
            UnitUtils.DistanceBetweenColliders(Unit, enemy) <= Data.BonusAttackRadius
                && !UnitUtils.HasAnyAttribute(enemy, DeadOrAirAttributes));
        Unit.CombatManager.SendDamage(ConstructDamage(Data.BonusAttack).AsComboEnd(), [.. victims]);
        Unit.Animator.ShowEffect(Data.BonusEffectUnderFeet, Unit.Animator.FootPosition);
    }
}
