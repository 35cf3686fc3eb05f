using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>A finisher: closes in on the enemy, then plays a combo that can't miss.</summary>
public sealed class ContiniousAttacksSkill(IUnit unit, ContiniousAttacksSkillModel data, IConfigProviderService configProviderService)
    : AbstractFinisherSkill<ContiniousAttacksSkillModel>(unit, data, configProviderService)
{
    /// <summary>Seconds to wait for hit events after the animation; one with too few of them must not hold the hero for ever.</summary>
    private const float LateHitsTimeout = 0.5f;

    private int _sendDamageQuantity;
    private bool _isDashPlaying;

    private bool HasDamageLeft => _sendDamageQuantity < Data.Combo.Attacks.Count;

    protected override IEnumerator SkillSequence()
    {
        _sendDamageQuantity = 0;
        _isDashPlaying = false;
        SelectedEnemy.CombatManager.ReactionManager.InterruptAll();
        SelectedEnemy.Animator.ResetAllTriggers();
        Unit.Animator.ResetAllTriggers();
        yield return Wait.EndOfFrame;
        if (SelectedEnemy.IsExist)
        {
            TurnToEnemy();
            yield return CloseIn();
            yield return Data.Combo.UseSingleAnimation ? PlaySingleAnimation() : PlayAttacks();
        }

        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && !_isDashPlaying && HasDamageLeft)
        {
            var damage = ConstructDamage(Data.Combo.Attacks[_sendDamageQuantity++]);
            Unit.SendDamageTo(SelectedEnemy, HasDamageLeft ? damage : damage.AsComboEnd());
        }
    }

    private IEnumerator CloseIn()
    {
        var enemy = SelectedEnemy;
        if (Data.Dash is { } dash && UnitUtils.DistanceBetweenColliders(Unit, enemy) > Data.DashMinimalDistance)
        {
            _isDashPlaying = true;
            yield return StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(dash, ConstructDamage(dash.Damage), enemy).Play();
            _isDashPlaying = false;
        }
        else
        {
            var distance = Data.SlideOffset + enemy.Body.Radius;
            var offset = UnitUtils.DirectionTo(enemy, Unit, distance);
            if (offset.Y > 0f)
            {
                // Above the enemy, the hero would hang in the air for the whole combo. He faces the enemy, also from right over him.
                offset = -Unit.Body.Forward * distance;
            }

            var goal = new TargetPositionProvider(enemy.Body.Transform).SetOffset(offset);
            yield return StateMachine.Enter<SlideToPositionState, ITargetPositionProvider, float>(goal, Data.SlideDuration).Play();
        }

        // The dash would go on sending its own damage at the combo's hit events.
        StateMachine.Exit();
    }

    private IEnumerator PlaySingleAnimation()
    {
        yield return Play(Data.Combo.SingleAnimation);
        for (var waited = 0f; HasDamageLeft && waited < LateHitsTimeout; waited += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }
    }

    private IEnumerator PlayAttacks()
    {
        foreach (var attack in Data.Combo.Attacks)
        {
            yield return StartTrigger(attack.AttackTrigger);
        }
    }
}
