using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>An enemy pounces on its target, pins it and strikes it. It misses whoever dodges meanwhile or has a wall before him.</summary>
public sealed class JumpToTargetSkill(
    IUnit unit, JumpToTargetSkillModel data, IConfigProviderService configProviderService, IPlayerProvider playerProvider)
    : TargetFromTokenSkill<JumpToTargetSkillModel>(unit, data, configProviderService, playerProvider)
{
    private IUnit? _watchedTarget;
    private Vector3? _evadePosition;
    private Vector3 _destination;
    private int _attackIndex;

    public override void Interrupt()
    {
        base.Interrupt();
        if (Data.DisableCameraEvent.Length > 0)
        {
            Unit.Animator.AnimatorEvent(Data.DisableCameraEvent);
        }
    }

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        UnitUtils.UseTransparentLayer(UnitBody);
        Unit.Weapons.SetWeaponsVisibility(false);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return Prepare();
        if (Target is { } target)
        {
            yield return Jump(target);
        }

        if (_evadePosition is null && Target is { } caught && LandingPoint.IsInReach(Unit, caught))
        {
            yield return KnockDown(caught);
            Unit.State.ResetThreat();
            yield return Strike();
            Hit(Data.CompleteAttacksDamage);
            yield return StartTrigger(Data.AttacksCompleteAnimation);
        }
        else
        {
            Unit.State.ResetThreat();
            yield return StartTrigger(Data.FailJumpAnimation);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        _attackIndex = 0;
        _evadePosition = null;
        UnitBody.Gravity = true;
        StopWatching();
        UnitUtils.RestoreLayer(Unit);
        Unit.Weapons.SetWeaponsVisibility(true);
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && _attackIndex < Data.AttackCombo.Attacks.Count)
        {
            Hit(Data.AttackCombo.Attacks[_attackIndex++]);
        }
    }

    private IEnumerator Prepare()
    {
        var duration = Unit.Animator.SetTrigger(Data.JumpConfig.PrepareAnimation);
        for (var t = 0f; t < duration && Target is { } target
            && UnitUtils.DistanceBetweenCenters(Unit, target) < Data.DistanceToInterruptPreparation;)
        {
            t += Runtime.Current.Clock.FrameTime;
            UnitUtils.SetAttackThreatProgress(Unit, 0.5f * t / duration);
            Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
            yield return null;
        }

        UnitUtils.SetAttackThreatProgress(Unit, 1f);
    }

    private IEnumerator Jump(IUnit target)
    {
        _watchedTarget = target;
        target.State.Attributes.OnAttributesChanged += CheckEvasion;
        CheckEvasion();
        Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);

        UnitBody.Gravity = false;
        var (start, leap) = (UnitBody.Position, new GuidedLeap(Unit));
        _destination = _evadePosition ?? start;
        yield return CoroutineExtention.StartLerp(Unit.Animator.SetTrigger(Data.JumpConfig.JumpAnimation), t =>
        {
            leap.MoveTo(GetJumpPosition(start, t));
            UnitUtils.SetAttackThreatProgress(Unit, (t + 1f) * 0.5f);
        });
        if (leap.IsBlocked)
        {
            _evadePosition = _destination = UnitBody.Position;
        }

        UnitBody.MoveTo(GetJumpPosition(start, 1f));
        UnitBody.Gravity = true;
        StopWatching();
    }

    private Vector3 GetJumpPosition(Vector3 start, float t)
    {
        // Whoever dodges in the meantime has it land where it was aimed.
        if (_evadePosition is null && Target is { } target)
        {
            var gap = target.Body.Radius + UnitBody.Radius + Data.JumpConfig.JumpToTargetOffset;
            _destination = target.Body.Position - UnitUtils.DirectionTo(Unit, target, gap);
        }

        return Vector3.Lerp(start, _destination, Math.Clamp(Data.JumpConfig.JumpCurve.Evaluate(t), 0f, 1f));
    }

    private void CheckEvasion()
    {
        if (_watchedTarget is { } target && UnitUtils.HasAttribute(target, UnitAttributesUtility.Evading))
        {
            _evadePosition = target.Body.Position;
            StopWatching();
        }
    }

    private void StopWatching()
    {
        _watchedTarget?.State.Attributes.OnAttributesChanged -= CheckEvasion;
        _watchedTarget = null;
    }

    /// <summary>Whoever was caught in the air is dragged along to the ground.</summary>
    private IEnumerator KnockDown(IUnit target)
    {
        var start = target.Body.Position;
        Hit(Data.JumpConfig.Damage);
        yield return CoroutineExtention.StartLerp(Unit.Animator.SetTrigger(Data.JumpConfig.DamageAnimation), t =>
        {
            if (target.Body.Transform is { } body)
            {
                body.Position = Vector3.Lerp(start, UnitBody.Position, t);
                target.Movement.LookAtTarget(body.Position - UnitBody.Forward, ignoreState: true);
            }
        });

        // Or he would fly on out of a leap or a swing.
        target.Body.Velocity = UnitBody.Velocity;
        UnitUtils.ResetSkinLookDirection(target);
    }

    private IEnumerator Strike()
    {
        RegisterAnimatorEvents();
        if (Data.AttackCombo.UseSingleAnimation)
        {
            yield return StartTrigger(Data.AttackCombo.SingleAnimation);
        }
        else
        {
            foreach (var attack in Data.AttackCombo.Attacks)
            {
                yield return StartTrigger(attack.AttackTrigger);
            }
        }

        UnregisterAnimatorEvents();
    }

    /// <summary>Whoever gets up in the meantime, or is carried off by another wrestler, may be far above.</summary>
    private void Hit(DamageObject damage)
    {
        if (Target is { } target && LandingPoint.IsInReach(Unit, target))
        {
            target.CombatManager.TakeHit(ConstructDamage(damage));
        }
    }
}
