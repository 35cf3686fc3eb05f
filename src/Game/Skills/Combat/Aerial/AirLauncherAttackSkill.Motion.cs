using System.Collections;
using Skyline.Combat.Reactions;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Aerial;

/// <content>Motion: the leap, the enemy's place in front of the hero, and the way down.</content>
public sealed partial class AirLauncherAttackSkill
{
    private readonly CoroutineContainer _boundsCoroutine = new();

    private float GetKeptDistance(IUnit enemy) => MathF.Max(Data.DistanceBetweenUnits, UnitBody.Radius + enemy.Body.Radius);

    private IEnumerator Leap()
    {
        var attributes = Unit.State.Attributes;
        Unit.Movement.LookAtTarget(_selectedEnemy!.Body.Position, ignoreState: true);
        UnitUtils.UseSkillLayer(UnitBody);
        attributes.TryApply(UnitAttributesUtility.PreparingToJump);
        yield return StartTrigger(Data.JumpPrepareAnimation);

        attributes.TryRemove(UnitAttributesUtility.PreparingToJump);
        UnitUtils.MadeInvulnerable(Unit);
        attributes.TryApply([UnitAttributesUtility.FlyingUp, UnitAttributesUtility.InAir]);
        _boundsCoroutine.Start(MovePlayerUp(Unit.Animator.GetDuration(Data.JumpAnimation)));
        yield return StartTrigger(Data.JumpAnimation);

        attributes.TryRemove(UnitAttributesUtility.FlyingUp);
        _boundsCoroutine.Start(BoundsControllerRoutine());
        UnitUtils.MadeNonInvulnerable(Unit);
        yield return Wait.EndOfFrame;
        UnitBody.MoveAnimatorToBody();
    }

    private IEnumerator MovePlayerUp(float duration)
    {
        yield return null;
        var start = UnitBody.Position;
        for (var (elapsed, progress) = (0f, 0f); progress < 1f;)
        {
            elapsed += Runtime.Current.Clock.FrameTime;
            progress = Data.JumpCurve.Evaluate(MathF.Min(elapsed / duration, 1f));
            yield return null;
            if (Enemy is { } enemy)
            {
                var finish = enemy.Body.Position + (UnitBody.Position - enemy.Body.Position).Flat().Normalized() * GetKeptDistance(enemy);
                UnitUtils.SetPosition(UnitBody, start, finish, progress);
                CorrectEnemyPosition(enemy);
            }
        }
    }

    private IEnumerator BoundsControllerRoutine()
    {
        while (Enemy is { } enemy)
        {
            CorrectEnemyPosition(enemy);
            yield return null;
        }
    }

    private void CorrectEnemyPosition(IUnit enemy) =>
        enemy.Body.MoveTo((UnitBody.Position + UnitBody.Forward * GetKeptDistance(enemy)).WithY(enemy.Body.Position.Y));

    private bool CanHitFloor()
    {
        var physics = Runtime.Current.Physics;
        return physics.Raycast(
            UnitBody.ColliderCenter, -Maths.Up, Data.MinHoverHeight, physics.Layers.MaskOf(WorldLayers.Environment), out _,
            withTriggers: false);
    }

    private IEnumerator LandAnimation()
    {
        var animation = Data.LandAnimations[Math.Min(_nextAnimationIndex, Data.LandAnimations.Length) - 1];
        Unit.CombatManager.StartReactions(new TweenedLandReactionData { FallAnimation = animation });
        return StateMachine.Enter<ReactionState,
        IUnitReaction>(Unit.CombatManager.ReactionManager.GetReaction<TweenedLandReaction>()).Play();
    }

    private IEnumerator HoverAnimation()
    {
        CanBeInterrupted = true;
        var (start, animator, isFalling) = (UnitBody.Position, Unit.Animator, false);
        for (var elapsed = 0f; elapsed < Data.HoverTime; elapsed += Runtime.Current.Clock.FrameTime)
        {
            var t = elapsed / Data.HoverTime;
            animator.AnimatorSpeed = Data.HoverAnimationsSlowDownCurve.Evaluate(t) * Data.AnimationsSlowDownFactor;
            UnitUtils.SetPosition(UnitBody, start, start - Maths.Up * Data.HoverHeight, Data.HoverCurve.Evaluate(t));
            if (!isFalling && t > Data.DelayBeforeFalling)
            {
                isFalling = true;
                animator.SetAnimatorFloat(Animator.HashName(Data.FallingStateKey), 0f);
                animator.SetAnimatorInt(Animator.HashName(Data.BeginFallTrigger + "Id"), Data.BeginFallId);
                animator.ToggleTrigger(Data.BeginFallTrigger);
            }

            yield return null;
        }
    }
}
