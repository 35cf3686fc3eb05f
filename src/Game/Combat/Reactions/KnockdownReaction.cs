using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is thrown back and up; at the top it begins to fall.</summary>
public sealed class KnockdownReaction(IUnit unit) : UnitReaction<KnockdownReactionData>(unit)
{
    private const float ApplyForceDuration = 0.1f;

    private static readonly UnitAttribute[] FlyingUpAttributesToRemove =
        [UnitAttributesUtility.FlyingUp, UnitAttributesUtility.TakingDamage];

    private Vector3 LaunchVelocity
    {
        get
        {
            var back = Unit.Body.Forward * -Unit.Stats.GetStaticStat(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE);
            return back.WithY(Unit.Stats.GetStaticStat(StaticStatsUtility.KNOCK_DOWN_UP_FORCE));
        }
    }

    protected override void Start()
    {
        if (Unit.Stats.LastHit.Damage is not { } damage)
        {
            Interrupt();
            return;
        }

        if (UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying))
        {
            UnitUtils.UseTransparentLayer(Unit.Body);
        }
        else
        {
            UnitUtils.UseSkillLayer(Unit.Body);
        }

        UnitUtils.LetGoOfWall(Unit);
        Unit.Movement.StopMove();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.TakingDamage);
        CoroutineContainer.Start(FlyUp(damage));
    }

    protected override void OnComplete()
    {
        Unit.CombatManager.StartReactions(new FallDownReactionData());
        OnInterrupt();
    }

    protected override void OnInterrupt()
    {
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying))
        {
            UnitUtils.RestoreLayer(Unit);
        }

        Unit.State.Attributes.TryRemove(FlyingUpAttributesToRemove);
    }

    private IEnumerator FlyUp(DamageObject damage)
    {
        if (!Unit.IsExist)
        {
            yield break;
        }

        FaceTo(damage.TemporaryData.Inflictor);
        yield return null;
        FaceSkinForward();
        Unit.Body.Gravity = true;

        // A gadget that a hero has begun since the blow would lose its hit with its clip.
        if (!UnitUtils.IsPlayer(Unit) || !Unit.CombatManager.ActiveSkills.HasRunningSkill)
        {
            Unit.Animator.SetTrigger("KnockDown_Up", damage.Effects.KnockDownAnimationIndex);
        }

        yield return Wait.Step;

        var clock = Runtime.Current.Clock;
        // A unit too heavy to lift would never leave the ground.
        for (var forced = 0f; forced < ApplyForceDuration || (Unit.Body.IsGrounded && LaunchVelocity.Y > 0f);)
        {
            forced += clock.FrameTime;
            Unit.Body.Velocity = LaunchVelocity;
            Unit.Body.ApplyVelocity(clock.FrameTime);
            yield return null;
        }

        Unit.State.Attributes.TryApply(UnitAttributesUtility.FlyingUp);
        ApplyGravity();
        while (Unit.Body.Velocity.Y >= 0f)
        {
            Unit.Body.ApplyVelocity(clock.FrameTime);
            yield return null;
        }

        Unit.State.Attributes.TryRemove(UnitAttributesUtility.FlyingUp);
        Complete();
    }

    private void FaceTo(IUnit? inflictor)
    {
        if (inflictor is not { IsExist: true })
        {
            return;
        }

        var direction = (inflictor.Body.Position - Unit.Body.Position).Flat();
        if (!direction.IsZero())
        {
            Unit.Body.Forward = direction.Normalized();
        }

        FaceSkinForward();
    }

    private void FaceSkinForward()
    {
        if (Unit.Animator.SkinTransform is { } skin)
        {
            skin.LocalRotation = Quaternion.Identity;
        }
    }
}
