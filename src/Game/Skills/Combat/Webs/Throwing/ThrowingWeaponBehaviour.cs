/*
 * Takes a weapon from its holder, spins it on the base class's anchor and drives it at the nearest
 * enemy before physics takes over. Pull stuns the holder and tears the weapon away, and Throw
 * steers it in a side coroutine while collisions deal damage. OnUse switches off the holder's
 * gravity and SkillComplete restores it, so each use has to end in SkillComplete or
 * SkillInterrupt, which calls it.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Tears the weapon out of an enemy's hands, flies it at the nearest enemy and lets it drop.</summary>
public sealed class ThrowingWeaponBehaviour(IUnit unitInvoker, WebThrowSkillModel model, IUnit holder, WeaponController weapon)
    : AbstractThrowingObjectBehaviour(unitInvoker, model, weapon.Object)
{
    /// <summary>The pool key of the trail.</summary>
    public const string ThrowWeaponTrail = "throwTrailWeapon";

    /// <summary>
    /// Distance past the target's chest at which the flight aims, so that the weapon goes into the
    /// body rather than stopping at it.
    /// </summary>
    private const float Overshoot = 0.3f;
    private const float ReleaseImpulse = 3f;
    private const float InterruptImpulse = 1f;
    private const float SpinTorque = 10f;

    /// <summary>How long a released weapon still hits what it touches, as a fraction of the throw.</summary>
    private const float FollowThrough = 0.1f;

    protected override float RotateHeight => Data.RotateWeaponHeight;

    public override void OnUse()
    {
        holder.CombatManager.ReactionManager.InterruptAll();
        holder.Body.Gravity = false;
    }

    public override void SkillComplete()
    {
        Dispose();
        holder.Body.Gravity = true;
        // Throw leaves this handler attached for the follow-through, so it is removed here; if the
        // throw never began, this does nothing.
        weapon.CollisionInvoked -= SelectedEnemyCollisionEnter;
    }

    public override void SkillInterrupt(WebThrowStage stage)
    {
        // Comes first, so that no tween or coroutine still moves the weapon when it is released,
        // and the holder is restored even if the weapon no longer exists.
        SkillComplete();
        if (!weapon.IsAlive)
        {
            return;
        }

        // Needed when the interrupt comes before Pull has run; otherwise the weapon is already out
        // of the hands and this does nothing.
        TearAway();
        if (stage == WebThrowStage.Pull)
        {
            holder.CombatManager.ReactionManager.GetReaction<WebDisableReaction>().Interrupt();
            Release(0f);
            AddRandomRotationToWeapon();
        }
        else
        {
            Release(InterruptImpulse);
        }
    }

    protected override void Pull()
    {
        if (holder.IsExist && !UnitUtils.HasAnyAttribute(holder, UnitAttributesUtility.DeadAttributes))
        {
            // The stun lasts exactly as long as the pull animation.
            var duration = holder.Animator.GetDuration(Data.EnemyPullTrigger);
            holder.CombatManager.InterruptAll();
            holder.CombatManager.StartReactions(
                new StunnReactionData { StunnAnimation = Data.EnemyPullTrigger, RecoveryDuration = duration });
        }

        // Outside the check above, so a dead holder loses the weapon too.
        TearAway();
        // Keeps physics from moving the weapon while the anchor carries it.
        weapon.RigidBody.IsKinematic = true;
        Thrown.Layer = UnitUtils.SkillLayer;
    }

    protected override void RotateObjectPreparations() => PrepareTrail(ThrowWeaponTrail, Thrown);

    protected override IEnumerator Throw()
    {
        // Chosen before the swing. It is null when no enemy is in range; the weapon is then not
        // steered, but is still released after the same time.
        var target = AbstractWebThrowSkill.FindTargetToHit(UnitInvoker, Data, Thrown)?.GetChest();
        var duration = UnitInvoker.Animator.GetDuration(Data.ThrowTrigger);
        yield return WindUp(duration);

        SideCoroutine.Start(ControlThrowingObject(target, duration));
        Thrown.Layer = UnitUtils.DefaultLayer;
        // Attached only after WindUp, so the spinning weapon does not deal collision damage.
        weapon.CollisionInvoked += SelectedEnemyCollisionEnter;
        yield return Wait.Seconds(duration);

        // Ends the steering and frees the weapon from the anchor, either of which would work
        // against the impulse.
        Dispose();
        if (weapon.IsAlive)
        {
            Release(ReleaseImpulse);
            AddRandomRotationToWeapon();
            Splash();
        }

        yield return Wait.Seconds(duration * FollowThrough);
    }

    private IEnumerator ControlThrowingObject(SceneObject? target, float duration)
    {
        var start = Thrown.Position;
        for (var elapsed = 0f; elapsed <= duration && target.Exists(); elapsed += Runtime.Current.Clock.FrameTime)
        {
            // Worked out anew in each frame, so the weapon follows a moving enemy. With the
            // thrower at X = 0 and the chest at X = 6 the goal is 6.3; from a start of -2, the
            // weapon is at 2.15 halfway. Its height is left to the lift.
            var goal = target.Position + (target.Position - UnitInvoker.Body.Position).Flat().Normalized() * Overshoot;
            Thrown.Position = Vector3.Lerp(start, goal, elapsed / duration).WithY(Thrown.Position.Y);
            yield return null;
        }
    }

    private void TearAway()
    {
        // Holds only while this weapon is still in use, so repeated calls do nothing and a weapon
        // drawn since then stays in hand.
        if (holder.IsExist && holder.Weapons.CurrentWeapon == weapon)
        {
            holder.Weapons.DropCurrentWeapon(destroy: false, Vector3.Zero, startTriggers: true);
        }
    }

    /// <summary>
    /// Pushes away from the thrower. An impulse of 0 adds no push, but still unequips the weapon
    /// and resets its layer.
    /// </summary>
    private void Release(float impulse)
    {
        weapon.IsEquipped = false;
        Thrown.Layer = UnitUtils.DefaultLayer;
        weapon.RigidBody.AddImpulse((Thrown.Position - UnitInvoker.Body.Position).Normalized() * impulse);
    }

    private void AddRandomRotationToWeapon() =>
        weapon.RigidBody.AddTorque(RandomServiceProvider.GetDefault().InsideUnitSphere() * SpinTorque);

    private void SelectedEnemyCollisionEnter(SceneObject other)
    {
        // Spares neutral units and the thrower; any other unit touched is hurt, the former holder
        // included.
        if (other.Get<IUnit>() is { Team: not UnitType.Neutral } unit && unit != UnitInvoker)
        {
            UnitInvoker.SendDamageTo(unit, ConstructFallDamage(Data.FallSplashDamage));
        }
    }
}
