/*
 * Plays a whole combo as one animation and hands out its damage hit by hit. OnUse fills the queue
 * through SelectCombo and starts SkillSequence, which turns to the closest enemy and runs the
 * threat animation; each hit event takes one entry from the queue in AnimatorEventsListener.
 * FinalizeSkill ends the threat, the coroutine and the events.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>An enemy's combo in one animation: each hit event sends the next damage.</summary>
public sealed class BotSingleComboAttackSkill(
    IUnit unit, AttackSkillModel data, ComboModel combo, IConfigProviderService configProviderService)
    : AbstractActiveSkill<AttackSkillModel>(unit, data, configProviderService)
{
    private readonly Queue<DamageObject> _damageObjects = [];
    private bool _isDamageSent;
    /// <summary>
    /// Describes the latest hit alone, while _isDamageSent stays true after the first one that
    /// lands: a miss and then a hit leave false and true.
    /// </summary>
    private bool _isAttackMissed;

    public override Vector2 UsageRange => combo.OptimalUsageDistance;

    protected override void OnUse(ButtonState buttonState)
    {
        RegisterAnimatorEvents();
        SelectCombo();
        if (_damageObjects.Count > 0)
        {
            StartSkillSequence();
        }
        else
        {
            Interrupt();
        }
    }

    protected override IEnumerator SkillSequence()
    {
        _isDamageSent = _isAttackMissed = false;
        UnitUtils.TryTurnToClosestEnemy(Unit, Data.UsageRange, isRange: false);
        yield return UnitUtils.StartThreatAnimation(Unit, combo.SingleAnimation, () => _isAttackMissed || _isDamageSent);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        Unit.State.ResetThreat();
        StopSkillSequence();
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        // Hit events beyond the number of attacks find the queue empty and do nothing.
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && _damageObjects.TryDequeue(out var damage))
        {
            var hasHit = Unit.CombatManager.TrySendDamage(damage).Count > 0;
            _isAttackMissed = !hasHit;
            _isDamageSent |= hasHit;
        }
    }

    private void SelectCombo()
    {
        // An interrupted use may leave entries behind.
        _damageObjects.Clear();
        for (var i = 0; i < combo.Attacks.Count; i++)
        {
            var damage = ConstructDamage(combo.Attacks[i]);
            // Of three attacks, the third alone is marked as the combo's end.
            _damageObjects.Enqueue(i == combo.Attacks.Count - 1 ? damage.AsComboEnd() : damage);
        }
    }
}
