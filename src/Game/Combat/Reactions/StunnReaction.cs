/*
 * Applies the stunned attribute, stops movement and completes after a recovery time that
 * resistance reduces. The timer alone ends the stun, not the length of the animation.
 */
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is stunned; resistance shortens it.</summary>
public sealed class StunnReaction(IUnit unit) : UnitReaction<StunnReactionData>(unit)
{
    protected override void Start()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
        Unit.Movement.StopMove();
        // A resistance of 0.25 turns a RecoveryDuration of 2 seconds into 1.5.
        var recovery = (1f - Unit.Stats.GetStat(StatsUtility.STUN_RESISTANCE_FACTOR)) * Data.RecoveryDuration;
        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(recovery, Complete));
        Unit.Animator.SetTrigger(Data.StunnAnimation);
    }

    protected override void OnComplete() => Unit.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);

    protected override void OnInterrupt() => OnComplete();
}
