using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Stuns the webbed enemy and pulls it to the hero's feet.</summary>
public sealed class WebYankSkill(IUnit unit, WebYankSkillModel data, IConfigProviderService configProviderService)
    : AbstractWebSkill<WebYankSkillModel>(unit, data, configProviderService)
{
    private const float Gap = 0.6f;

    private TweenSequence? _moveEnemySequence;

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedEnemy);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        _moveEnemySequence = null;
        SelectedEnemy?.Movement.DisableRootMotion = true;
        yield return StartTrigger(Data.YankBeginTrigger);

        var duration = Unit.Animator.SetTrigger(Data.YankTrigger);
        EnemyStun();
        if (SelectedEnemy is { } enemy)
        {
            MoveEnemyToDestination(enemy, duration);
        }

        yield return Wait.Seconds(duration * Data.YankAnimationTimeScale);

        // The enemy is still on its way, and its tween restores it.
        RemoveWebRope(detachSpawn: true, detachTarget: true);
        SetStatus(SkillStatus.Success);
    }

    protected override void OnInterrupt()
    {
        RemoveWebRope();
        if (_moveEnemySequence is { IsPlaying: true })
        {
            _moveEnemySequence.Kill();
            SelectedEnemy?.State.Attributes.TryRemove(UnitAttributesUtility.TakingDamage);
            EnemyStun();
        }

        SelectedEnemy?.Movement.DisableRootMotion = false;
        SelectedEnemy = null;
    }

    private void EnemyStun() => Unit.SendDamageTo(SelectedEnemy, ConstructDamage(Data.YankStun).AsComboEnd());

    private void MoveEnemyToDestination(IUnit enemy, float duration)
    {
        var body = enemy.Body.Transform!;
        var goal = UnitBody.Position + UnitUtils.DirectionTo(Unit, enemy, UnitBody.Radius + enemy.Body.Radius + Gap);
        enemy.State.Attributes.TryApply(UnitAttributesUtility.TakingDamage);
        _moveEnemySequence = new TweenSequence { Owner = body }
            .Append(Tween.To(() => body.Position.X, x => body.Position = body.Position with { X = x }, goal.X, duration, Data.YankCurve))
            .Join(Tween.To(() => body.Position.Z, z => body.Position = body.Position with { Z = z }, goal.Z, duration))
            .Join(Tween.To(() => body.Position.Y, y => body.Position = body.Position.WithY(y), goal.Y, duration))
            .Play();
        _moveEnemySequence.Completed += () =>
        {
            enemy.State.Attributes.TryRemove(UnitAttributesUtility.TakingDamage);
            enemy.Movement.DisableRootMotion = false;
            enemy.Body.MoveTo(goal);
        };
    }
}
