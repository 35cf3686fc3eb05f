/*
 * Runs the juggling combo of one hero against one enemy, as a coroutine fed by animator events and
 * button presses. OnUse resets the state and picks the enemy; SkillSequence holds it in the air,
 * leaps up and plays one attack animation per pass of its loop. Hit events reach
 * AnimatorEventsListener, which sends the damage and moves _currentAttackIndex on, while
 * TryContinue latches the press that allows another pass. A dying or vanished enemy makes
 * TargetUnitDead skip to the last animation. FinalizeSkill gives both units back their layer and
 * gravity.
 */
using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>The air combo: leaps up to a launched enemy, juggles it for as long as the player presses, and knocks it down.</summary>
public sealed partial class AirLauncherAttackSkill(IUnit unit, AirLauncherAttackSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<AirLauncherAttackSkillModel>(unit, data, configProvider)
{
    private const float EnemyHoldTime = 1f;

    private static readonly UnitAttribute[] FlyingUpAttributes =
        [UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.PreparingToJump];

    private IUnit? _selectedEnemy;
    /// <summary>
    /// Index of the next hit to send. Hit events advance it, while the loop advances
    /// _nextAnimationIndex, so one animation can send several hits.
    /// </summary>
    private int _currentAttackIndex;
    private int _nextAnimationIndex;
    private bool _continueAttack;
    private bool _isFinalized;
    private bool _isFinalAttack;

    /// <summary>The tutorial counts the combo only once its final hit is sent.</summary>
    public override bool IsUsed => _isFinalAttack;

    private int LastAttackIndex => Data.AttackCombo.Attacks.Count - 1;

    private bool HasAnimationsLeft => _nextAnimationIndex < Data.AttackAnimations.Length;

    private bool HasNextAttacks => !_isFinalized && _currentAttackIndex <= LastAttackIndex && HasAnimationsLeft;

    private IUnit? Enemy => _selectedEnemy is { IsExist: true } ? _selectedEnemy : null;

    /// <summary>
    /// An enemy that no longer exists counts as dying too, which sends the loop to its closing
    /// attack.
    /// </summary>
    private bool IsEnemyDying => Enemy is not { } enemy || UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Dying);

    /// <summary>
    /// A press stays latched until the loop starts its next pass. With the default indices a press
    /// is ignored while hit 3 is the next one, since 3 isn't in the list.
    /// </summary>
    public override bool TryContinue(ButtonState buttonState) => _continueAttack |=
        buttonState is ButtonState.Press or ButtonState.Release
        && Data.AvailableForContinueAttackIndexes.Contains(_currentAttackIndex) && HasNextAttacks;

    protected override void OnUse(ButtonState buttonState)
    {
        _selectedEnemy = FoundTargets is [var first, ..] ? first : null;
        _currentAttackIndex = 0;
        _nextAnimationIndex = 0;
        _continueAttack = false;
        _isFinalized = false;
        TryInitTarget(_selectedEnemy);
        if (_selectedEnemy is null)
        {
            Interrupt();
            return;
        }

        UnitBody.Gravity = false;
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        HoldInAir(_selectedEnemy!);
        yield return Leap();
        do
        {
            _continueAttack = false;
            if (HasAnimationsLeft)
            {
                yield return StartTrigger(Data.AttackAnimations[_nextAnimationIndex++]);
            }

            // The first call to TargetUnitDead moves both indices to the end and lets the loop run
            // once more; the call after that closing animation sets _isFinalAttack.
            if (IsEnemyDying)
            {
                TargetUnitDead();
            }
        }
        while ((_continueAttack || _isFinalized) && !_isFinalAttack && HasAnimationsLeft);

        _boundsCoroutine.Stop();
        yield return CanHitFloor() ? LandAnimation() : HoverAnimation();
        SkillComplete();
    }

    /// <summary>Skips to the final attack, which needs no press.</summary>
    protected override void TargetUnitDead()
    {
        if (_isFinalized)
        {
            _isFinalAttack = true;
        }
        else if (_currentAttackIndex < LastAttackIndex && HasAnimationsLeft)
        {
            // With 5 attacks and 4 animations the indices become 4 and 3: the next pass plays
            // animation 3, and its hit event sends attack 4.
            _isFinalized = true;
            _currentAttackIndex = LastAttackIndex;
            _nextAnimationIndex = Data.AttackAnimations.Length - 1;
        }
    }

    protected override void OnInterrupt()
    {
        // After the final hit the enemy is falling already, and the hero's hover may be cut long after it has landed.
        var isEnemyHeld = !_isFinalAttack && !CanBeInterrupted;
        // isEnemyHeld is read beforehand because FinalizeSkill sets both of its flags to false,
        // which would make the enemy look held in every case.
        base.OnInterrupt();
        if (isEnemyHeld && Enemy is { } enemy && !UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Dead))
        {
            // The hold would keep the enemy up, so its reactions are cut before gravity returns
            // and it falls.
            enemy.CombatManager.ReactionManager.InterruptAll();
            enemy.CombatManager.StartReactions(new SetGravityReactionData { Gravity = true }, new FallDownReactionData());
        }
    }

    protected override void FinalizeSkill()
    {
        _boundsCoroutine.Stop();
        UnregisterAnimatorEvents();
        _isFinalAttack = false;
        CanBeInterrupted = false;
        Unit.State.Attributes.TryRemove(FlyingUpAttributes);
        UnitUtils.RestoreLayer(Unit);
        UnitUtils.MadeNonInvulnerable(Unit);
        UnitBody.Gravity = true;
        Unit.Movement.DisableRootMotion = false;
        Unit.Animator.AnimatorSpeed = 1f;
        if (Enemy is { } enemy)
        {
            UnitUtils.RestoreLayer(enemy);
            enemy.Body.Gravity = true;
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT || _currentAttackIndex > LastAttackIndex)
        {
            return;
        }

        // Advanced before the damage goes out, so the field names the next hit from here on; a hit
        // past the last attack is dropped above.
        var index = _currentAttackIndex++;
        var damage = ConstructDamage(Data.AttackCombo.Attacks[index]);
        // A combo may end early: when the enemy is dying and no press is latched, a HitsForExit
        // entry for this hit makes it the final one. The last attack falls back on the last entry.
        var exit = !_continueAttack && IsEnemyDying ? Array.Find(Data.HitsForExit, hit => hit.AttackIndex == index) : null;
        if (index == LastAttackIndex)
        {
            SendFinalDamage(damage.AsComboEnd(), exit ?? Data.HitsForExit[^1]);
        }
        else if (exit is not null)
        {
            SendFinalDamage(damage, exit);
        }
        else
        {
            Unit.SendDamageTo(Enemy, damage);
        }
    }

    private static void HoldInAir(IUnit enemy)
    {
        enemy.CombatManager.StartReactions(
            new SetGravityReactionData { Gravity = false, TemporaryAttributes = [UnitAttributesUtility.InAir] },
            new WaitForSecondsReactionData { Duration = EnemyHoldTime, TemporaryAttributes = [UnitAttributesUtility.InAir] });
        UnitUtils.UseSkillLayer(enemy.Body);
        enemy.State.Attributes.TryApply(UnitAttributesUtility.RestoreUnitLayerOnGroundHit);
    }

    private void SendFinalDamage(DamageObject damage, AirLauncherAttackSkillModel.ContinueAirLauncherHit exit)
    {
        _isFinalAttack = true;
        _boundsCoroutine.Stop();
        damage.Effects.HitAnimationIndex = exit.HitIndex;
        damage.Effects.KnockDownAnimationIndex = exit.KnockDownIndex;
        var fall = new AnimatorTriggerInfo("Hit", exit.HitIndex);
        // The attack's own reactions give way to a fall: gravity first, then a drop that lasts as
        // long as its animation, then the ground hit.
        damage.Reactions.Reactions.Clear();
        damage.Reactions.Reactions.AddRange(
            new SetGravityReactionData { Gravity = true },
            new TweenFallDownReactionData { FallAnimation = fall, FallDuration = Unit.Animator.GetDuration(fall) },
            new GroundHitReactionData());
        UnitUtils.RestoreLayer(_selectedEnemy!);
        Unit.SendDamageTo(Enemy, damage);
    }
}
