using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>The hub between movement states, also used while a skill or reaction moves the unit.</summary>
public sealed class EmptyMovementState(IUnit unit) : AbstractMovementState(unit)
{
    private static readonly UnitAttribute[] LyingAttributes = [UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp];

    /// <summary>The dead go on lying while they fall, and a fall begun anew in each frame would hardly move them.</summary>
    private bool IsLying => Attributes.HasAny(LyingAttributes) && !Attributes.Has(UnitAttributesUtility.FlyingDown);

    /// <summary>A hero's attacks and reactions move him by themselves.</summary>
    private bool FallsWhileBusy => Unit.Team == UnitType.Enemy && !Attributes.Has(UnitAttributesUtility.StaticUnit)
        && (HasActiveReactions ? FallsDuringBlow : HasActiveSkills);

    /// <summary>Whoever is launched into the air hangs there for the next blow.</summary>
    private bool FallsDuringBlow => !Attributes.Has(UnitAttributesUtility.FloatInAir)
        && (Attributes.Has(UnitAttributesUtility.Stunned)
            || Unit.CombatManager.ReactionManager.GetReaction<HitReaction>().Status == SkillStatus.Running);

    private bool HasActiveReactions => Unit.CombatManager.ReactionManager.HasActive;

    public override void Enter()
    {
        UnitUtils.ResetWalkingSurface(Unit);

        // Whatever interrupts a landing ends its crouch, or the hero would go on to perch where he stands.
        Attributes.TryRemove(UnitAttributesUtility.Crouch);
    }

    public override void Exit()
    {
    }

    /// <summary>Whoever lies, gets up, attacks or is stunned falls when nothing carries him any more.</summary>
    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (HasActiveReactions)
        {
            // Thrown off the perch that he has just reached, he would sit down wherever he lands.
            Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        }

        // An attack that leaps turns gravity off, and so does whoever holds an enemy up.
        if (!Body.Gravity)
        {
            return;
        }

        if (IsLying && HasLostGround())
        {
            Body.Velocity = Vector3.Zero;
            Unit.CombatManager.ReactionManager.InterruptAll();
            Unit.CombatManager.StartReactions(new FallDownReactionData());
        }
        else if (FallsWhileBusy)
        {
            Body.Velocity = new Vector3(0f, Body.IsGrounded ? 0f : Body.Velocity.Y, 0f);
            Body.ApplyGravity(FrameTime);
            Body.ApplyVelocity(FrameTime);
        }
    }
}
