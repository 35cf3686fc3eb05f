/*
 * Plays a list of attacks one after another and turns hit events into damage. The sequence and the
 * event listener share one index: the sequence moves it on after each clip, and the listener reads
 * it to know which attack is striking. OnUse registers for the events before the first clip
 * starts, and FinalizeSkill unregisters and rewinds.
 */
using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Spends the unit's attack power on a combo of area attacks.</summary>
public sealed class UltimateSkill(
    IUnit unit, UltimateSkillModel data, IConfigProviderService configProviderService, IAttackPowerConfiguration attackPowerConfiguration)
    : AbstractActiveSkill<UltimateSkillModel>(unit, data, configProviderService)
{
    private int _currentAttackIndex;

    private bool IsEnoughAttackPower => Unit.State.AttackPower.Value >= attackPowerConfiguration.AttackPowerForUltimate;

    /// <summary>
    /// Without a combo the count is null and the comparison gives false, so the skill is
    /// unavailable; an empty combo has the same effect.
    /// </summary>
    private bool IsAttackPrepared => _currentAttackIndex < Data.Combo?.Attacks.Count;

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && IsEnoughAttackPower && IsAttackPrepared;

    protected override void OnUse(ButtonState buttonState)
    {
        Unit.CombatManager.ReactionManager.InterruptAll();
        TryInitTarget(Unit);
        RegisterAnimatorEvents();
        Unit.State.SpendAttackPower(attackPowerConfiguration.AttackPowerForUltimate);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // The index rises only after the wait, so events during a clip still find its own attack.
        for (; IsAttackPrepared; _currentAttackIndex++)
        {
            yield return StartTrigger(Data.Combo!.Attacks[_currentAttackIndex].AttackTrigger);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        // Without this the index would stay past the end and IsAvailable would keep returning
        // false.
        _currentAttackIndex = 0;
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        // An event that arrives after the last attack has no entry to read, so it is dropped.
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT || !IsAttackPrepared)
        {
            return;
        }

        var attacks = Data.Combo!.Attacks;
        var damage = new DamageObject(attacks[_currentAttackIndex]);
        damage.TemporaryData.Priority = BreakPriority;
        // Only the last attack is marked as the combo's end: with three attacks, the one at index
        // 2.
        Unit.CombatManager.TrySendDamage(_currentAttackIndex == attacks.Count - 1 ? damage.AsComboEnd() : damage);
    }
}
