/*
 * Turns the body into a trigger and eases it down to the walkable floor over FallDuration. Both
 * endings share OnComplete, which makes the body solid again and restores the layer.
 */
using System.Collections;
using Skyline.Movement;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>The unit falls through everything down to the ground, within a given time.</summary>
public sealed class TweenFallDownReaction(IUnit unit) : LandReaction<TweenFallDownReactionData>(unit)
{
    protected override void Start()
    {
        BeginFlyingDown();
        // A grounded unit has nothing to fall through, so the run ends before the trigger, the
        // animation and the coroutine are set up.
        if (Unit.State.IsOnGround)
        {
            Complete();
            return;
        }

        Unit.Body.MoveBodyToAnimator();
        Unit.Body.IsTrigger = true;
        Unit.Animator.SetTrigger(Data.FallAnimation);
        // Without a floor below, the fall ends at height 0.
        CoroutineContainer.Start(FallDown(FindFloor(((ILayersConfig)Unit.Movement.Settings).WalkableLayer) ?? 0f));
    }

    protected override void OnComplete()
    {
        Unit.Body.IsTrigger = false;
        EndFlyingDown();
        UnitUtils.RestoreLayer(Unit);
    }

    protected override void OnInterrupt() => OnComplete();

    private IEnumerator FallDown(float height)
    {
        yield return null;
        UnitUtils.UseSkillLayer(Unit.Body);
        yield return EaseDown(height, Data.FallDuration);
        Complete();
    }
}
