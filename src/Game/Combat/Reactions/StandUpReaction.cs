/*
 * Keeps the unit lying for a delay, then plays the stand-up animation and completes when it ends.
 * The manager stops the pending death request before this reaction begins, so the reaction checks
 * for death itself, once at the start and once after the animation.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>The unit gets up, or dies where it lies.</summary>
public sealed class StandUpReaction(IUnit unit) : UnitReaction<StandUpReactionData>(unit)
{
    private const string StandUpKey = "StandUp";

    protected override void Start()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Laying);
        if (!DiedInstead())
        {
            CoroutineContainer.Start(StandUp());
        }
    }

    protected override void OnComplete()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Laying);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.StandingUp);
    }

    protected override void OnInterrupt() => OnComplete();

    private IEnumerator StandUp()
    {
        yield return Wait.Seconds(Data.StandUpDelay);
        Unit.Animator.ResetTrigger(StandUpKey);
        var length = Unit.Animator.SetTrigger(StandUpKey, Data.StandUpIndex);
        // StandingUp is applied before Laying is removed, so the unit is never without both in
        // between.
        Unit.State.Attributes.TryApply(UnitAttributesUtility.StandingUp);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Laying);
        yield return Wait.Seconds(length);
        // The unit may have received a dead attribute during the delay or the animation.
        if (!DiedInstead())
        {
            Complete();
        }
    }

    /// <summary>
    /// Ending through Interrupt sets the status to Failed, which makes the manager drop the
    /// reactions still queued.
    /// </summary>
    private bool DiedInstead()
    {
        if (!UnitUtils.HasAnyAttribute(Unit, UnitAttributesUtility.DeadAttributes))
        {
            return false;
        }

        Unit.DeathHandler.Death();
        Interrupt();
        return true;
    }
}
