using System.Collections;
using Skyline.Skills.Traversal.Walls;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>The unit falls out of the air and lands: an enemy on the ground, a hero on his feet.</summary>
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
        if (!UnitUtils.IsPlayer(Unit))
        {
            Unit.CombatManager.StartReactions(new GroundHitReactionData());
        }
        else if (!IsHeldUp)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.Landing);
        }

        ShowGrounded(true);
        EndFlyingDown();
    }

    protected override void OnInterrupt()
    {
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying))
        {
            UnitUtils.RestoreLayer(Unit);
        }

        ShowGrounded(true);

        // "InAir" stays: whoever swings or flies out of the fall has no ground to jump from.
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.FlyingDown);
    }

    private IEnumerator Land()
    {
        BeginFlyingDown();
        Unit.Body.Gravity = true;
        ShowGrounded(false);
        var isAtWall = false;
        yield return Fall(() => Unit.Body.IsGrounded || (isAtWall = CatchesWall()));
        if (isAtWall)
        {
            Interrupt();
            yield break;
        }

        Unit.Movement.StopMove();
        Complete();
    }

    /// <summary>A hero runs up a wall that he meets, as in any fall.</summary>
    private bool CatchesWall() => UnitUtils.IsPlayer(Unit) && !IsHeldUp && WallCatch.TryAround(Unit);

    private void ShowGrounded(bool isGrounded)
    {
        Unit.Animator.SetAnimatorBool("isGrounded", isGrounded);
        Unit.Animator.SetAnimatorBool("Falling", !isGrounded);
    }
}
