using System.Collections;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Catches an airborne enemy on a strand and slams it into the ground.</summary>
public sealed class WebAirYankSkill(IUnit unit, WebAirYankSkillModel data, IConfigProviderService configProvider, IWebSpawner webSpawner)
    : AbstractWebSkill<WebAirYankSkillModel>(unit, data, configProvider)
{
    private bool _isDropped;

    protected override void OnUse(ButtonState buttonState)
    {
        _isDropped = false;
        SelectedEnemy = FoundTargets is [var first, ..] ? first : null;
        TryInitTarget(SelectedEnemy);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (SelectedEnemy is not { } enemy)
        {
            Interrupt();
            yield break;
        }

        DevLogs.Log($"Start attack {TypeName}");
        TurnToEnemy();
        DevLogs.Log($"{enemy} Selected for airLaunched");
        HoldInAir(enemy);
        yield return StartTrigger(Data.WebShootTrigger);

        DropEnemy();
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.YankTrigger) - Data.WebDespawnToFinalDelay);

        RemoveWebRope(detachSpawn: true, detachTarget: true);
        yield return Wait.Seconds(Data.WebDespawnToFinalDelay);
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        AttackEnded();
        if (SelectedEnemy is { } enemy)
        {
            UnitUtils.RestoreLayer(enemy);
        }
    }

    protected override void OnInterrupt()
    {
        base.OnInterrupt();
        DropEnemy();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.WEB_SPAWN)
        {
            RemoveWebRope();
            Web = webSpawner.ShootAt(Unit, SelectedEnemy);
        }
    }

    private void HoldInAir(IUnit enemy)
    {
        enemy.CombatManager.ReactionManager.InterruptAll();
        enemy.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        enemy.CombatManager.StartReactions(
            new StunnReactionData { StunnAnimation = Data.ImpactStunAnimation, RecoveryDuration = Data.ImpactStunDuration });
        UnitUtils.UseSkillLayer(enemy.Body);
        enemy.Body.Gravity = false;
    }

    private void DropEnemy()
    {
        if (_isDropped || SelectedEnemy is not { } enemy)
        {
            return;
        }

        _isDropped = true;
        enemy.Body.Gravity = true;
        enemy.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        enemy.CombatManager.StartReactions(
            new TweenFallDownReactionData
            {
                FallAnimation = Data.EnemyFallTrigger,
                FallDuration = enemy.Animator.GetDuration(Data.EnemyFallTrigger),
            },
            new GroundHitReactionData { GroundHitDamage = ConstructDamage(Data.FallDamage) });
    }
}
