using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit flinches, then gets up.</summary>
public sealed class HitAndStandUpReaction(IUnit unit) : UnitReaction<HitAndStandUpReactionData>(unit)
{
    protected override void Start()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.TakingDamage);
        Unit.Body.MoveBodyToAnimator();
        Unit.Movement.StopMove();
        var duration = Unit.Animator.TakeHit(Data.HitIndex);
        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.RecoveryDuration > 0f ? Data.RecoveryDuration : duration, Complete));
    }

    protected override void OnComplete()
    {
        Unit.Body.MoveBodyToAnimator();
        Unit.CombatManager.StartReactions(new StandUpReactionData());
        OnInterrupt();
    }

    protected override void OnInterrupt()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.TakingDamage);
    }
}
