using System.Collections;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>The fall after a knockdown.</summary>
public sealed class FallDownReaction(IUnit unit) : LandReaction<FallDownReactionData>(unit)
{
    protected override void Start() => CoroutineContainer.Start(FallDown());

    protected override void OnComplete()
    {
        Unit.CombatManager.StartReactions(new GroundHitReactionData());
        OnInterrupt();
    }

    protected override void OnInterrupt()
    {
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying)
            && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.RestoreUnitLayerOnGroundHit))
        {
            UnitUtils.RestoreLayer(Unit);
        }

        EndFlyingDown();
    }

    private IEnumerator FallDown()
    {
        Unit.Body.MoveBodyToAnimator();
        BeginFlyingDown();
        UnitUtils.UseSkillLayer(Unit.Body);
        Unit.Body.Gravity = true;
        Unit.Animator.SetTrigger("KnockDown_Down", Unit.Stats.LastHit.Damage?.Effects.KnockDownAnimationIndex ?? 0);
        yield return Fall(() => Unit.Body.IsGrounded);
        Complete();
    }
}
