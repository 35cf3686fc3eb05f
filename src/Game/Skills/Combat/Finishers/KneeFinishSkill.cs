/*
 * Drives a close finisher as a fixed chain of animations and states, each awaited before the next.
 * The unit counts as airborne from just before the leap until just after the knee strike, and a
 * landing reaction then brings it down. OnWebImpact stands apart from this chain and deals its own
 * damage.
 */
using System.Collections;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>A finisher: webs the enemy, leaps up to its head and strikes with the knee.</summary>
public sealed class KneeFinishSkill(IUnit unit, KneeFinishSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractWebFinisherSkill<KneeFinishSkillModel>(unit, data, webSpawner, configProvider)
{
    protected override IEnumerator SkillSequence()
    {
        TurnToEnemy();
        yield return Play(Data.PrepareAnimation);

        Unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        // Without an enemy or a head bone, the height falls back to the hero's own. With the head
        // at 1.7 and an offset of 0.3, the leap ends at 2.0.
        var head = SelectedEnemy.IsExist ? SelectedEnemy.Animator.GetBone(HumanBone.Head) : null;
        yield return Jump(Data.JumpAnimation, Data.JumpOffset.X, (head?.Position.Y ?? UnitBody.Position.Y) + Data.JumpOffset.Y);

        var knee = new DamageAnimationSettings(SelectedEnemy, ConstructWithoutFacing(Data.MainDamage), Data.AttackAnimation);
        yield return StateMachine.Enter<DamageAnimation, DamageAnimationSettings>(knee).Play();

        Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        // The reaction is started with its data first; only then is it fetched by type and handed
        // to the state that the sequence waits on.
        Unit.CombatManager.StartReactions(new TweenedLandReactionData { FallAnimation = Data.LandAnimation });
        var landing = Unit.CombatManager.ReactionManager.GetReaction<TweenedLandReaction>();
        yield return StateMachine.Enter<ReactionState, IUnitReaction>(landing).Play();
        yield return Play(Data.LandCompleteAnimation);
        SkillComplete();
    }

    protected override void OnWebImpact()
    {
        // Nothing is counted here, so every call with an existing enemy stops it and sends the
        // damage again.
        if (SelectedEnemy.IsExist)
        {
            SelectedEnemy.CombatManager.CanInterrupt(BreakPriority);
            SelectedEnemy.Movement.StopMove();
            Unit.SendDamageTo(SelectedEnemy, ConstructDamage(Data.WebImpactDamage));
        }
    }
}
