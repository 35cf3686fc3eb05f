using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Combat.Reactions;

/// <summary>The unit hits the ground and lies there.</summary>
public sealed class GroundHitReaction(IUnit unit) : UnitReaction<GroundHitReactionData>(unit)
{
    private const string KnockdownEndKey = "KnockDown_End";
    private const float CameraShake = 0.3f;

    /// <summary>The fatal fall height, in body heights.</summary>
    private const float FatalHeights = 5f;

    private static readonly UnitAttribute[] DyingAttributes =
        [UnitAttributesUtility.Dying, UnitAttributesUtility.Dead, UnitAttributesUtility.TakingDamage];

    protected override void Start()
    {
        if (Unit.Stats.LastHit.Damage is null && Unit.Team == UnitType.Player)
        {
            Interrupt();
            return;
        }

        var animation = Data.KnockDownAnimation;
        var variant = animation is { ParameterName: KnockdownEndKey, ParameterValue: >= 0 }
            ? animation.ParameterValue
            : Unit.Stats.LastHit.Damage?.Effects.KnockDownAnimationIndex ?? 0;
        CoroutineContainer.Start(HitGround(variant));
    }

    protected override void OnComplete()
    {
        Unit.Animator.ResetTrigger(KnockdownEndKey);
        OnInterrupt();
        Unit.CombatManager.StartReactions(new StandUpReactionData());
    }

    protected override void OnInterrupt()
    {
        if (!UnitUtils.HasAnyAttribute(Unit, DyingAttributes))
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.Laying);
        }

        if (UnitUtils.HasAttribute(Unit, UnitAttributesUtility.RestoreUnitLayerOnGroundHit))
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.RestoreUnitLayerOnGroundHit);
            UnitUtils.RestoreLayer(Unit);
        }
    }

    private IEnumerator HitGround(int variant)
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Laying);
        Unit.Animator.ResetTrigger(KnockdownEndKey);
        Unit.Movement.StopMove();
        Unit.Animator.CamShake(CameraShake);
        Unit.Animator.ShowDustEffectLand();
        yield return null;

        var length = Unit.Animator.SetTrigger(KnockdownEndKey, variant);
        if (IsFatalFall())
        {
            DieOfFall();
        }

        if (Data.GroundHitDamage is { } damage)
        {
            Interrupt();
            // Copied, because handlers modify it and the config is shared.
            Unit.CombatManager.TakeHit(new DamageObject(damage));
            yield break;
        }

        if (UnitUtils.HasAnyAttribute(Unit, UnitAttributesUtility.DeadAttributes))
        {
            Unit.DropLoot();
        }

        yield return Wait.Seconds(length + Unit.Stats.GetStat(StatsUtility.GROUND_HIT_DURATION));
        Complete();
    }

    private bool IsFatalFall() =>
        Unit.Team != UnitType.Player
        && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.IgnoreFallDamage)
        && Unit.Body.StartFallingPosition.Y - Unit.Body.Position.Y >= FatalHeights * Unit.Body.Height;

    private void DieOfFall()
    {
        Unit.Health.Subtract((int)Unit.Health.MaxHp);
        Unit.CombatManager.ActiveSkills.Clear();
        Unit.CombatManager.PassiveSkills.Clear();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        Unit.DeathHandler.RequestDeath(false);
    }
}
