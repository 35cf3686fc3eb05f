using System.Collections;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>The unit falls out of the air and lands.</summary>
public sealed class GravityLandReaction(IUnit unit) : LandReaction<GravityLandReactionData>(unit)
{
    protected override void Start()
    {
        if (Unit.Body.IsGrounded)
        {
            Complete();
            return;
        }

        UnitUtils.UseSkillLayer(Unit.Body);
        CoroutineContainer.Start(Land());
    }

    protected override void OnComplete()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.Animator.ShowDustEffectLand();
        Unit.CombatManager.StartReactions(new GroundHitReactionData());
        OnInterrupt();
    }

    protected override void OnInterrupt()
    {
        ShowGrounded(true);
        EndFlyingDown();
    }

    private IEnumerator Land()
    {
        BeginFlyingDown();
        Unit.Body.Gravity = true;
        ShowGrounded(false);
        yield return Fall(() => Unit.Body.IsGrounded);
        Unit.Movement.StopMove();
        Complete();
    }

    private void ShowGrounded(bool isGrounded)
    {
        Unit.Animator.SetAnimatorBool("isGrounded", isGrounded);
        Unit.Animator.SetAnimatorBool("Falling", !isGrounded);
    }
}
