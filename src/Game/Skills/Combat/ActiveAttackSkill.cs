using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.LongAttacks;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat;

/// <summary>Plays a combo, one attack per press. A target that dies early gets a final hit.</summary>
public class ActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel? combo, IConfigProviderService configProviderService)
    : AbstractActiveSkill<AttackSkillModel>(unit, data, configProviderService)
{
    /// <summary>Seconds that a hit event may come after its animation ends.</summary>
    private const float LateHitTime = 0.15f;

    private readonly CoroutineContainer _finalizeAttackRoutine = new();
    private readonly Queue<DamageObject> _damageObjects = [];
    private DamageObject? _finalAttack;
    private AbstractLongAttack? _longAttack;
    private bool _isTargetDead;
    private bool _isDamageSent;
    private bool _isAttackMissed;

    public override Vector2 UsageRange => SelectedCombo.OptimalUsageDistance;

    protected ComboModel SelectedCombo { get; } = combo ?? new ComboModel();

    protected int CurrentAttackIndex { get; private set; }

    protected bool ContinueAttack { get; set; }

    protected bool IsAttackPrepared => CurrentAttackIndex >= 0 && CurrentAttackIndex < SelectedCombo.Attacks.Count;

    public override bool IsAvailable(string family, ButtonState buttonState) => base.IsAvailable(family, buttonState) && combo is not null;

    public override bool TryContinue(ButtonState buttonState)
    {
        ContinueAttack |= CanTriggerUse(buttonState) && IsAttackPrepared && !_isTargetDead;
        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(null);
        _longAttack = UnitBody.Transform?.GetInChildren<AbstractLongAttack>(includeInactive: true);
        RegisterAnimatorEvents();
        SelectCombo();
        StartAttack();
    }

    protected override IEnumerator SkillSequence()
    {
        _isDamageSent = false;
        TryAutoContinueAttack();
        _isAttackMissed = false;
        UnitUtils.TryTurnToClosestEnemy(Unit, Data.UsageRange, isRange: false);
        if (_isTargetDead)
        {
            CurrentAttackIndex = SelectedCombo.Attacks.Count;
            yield return Strike(_finalAttack!);
            yield return WaitFinalAttack();
            yield break;
        }

        yield return Strike(SelectedCombo.Attacks[CurrentAttackIndex]);
        if (CurrentAttackIndex <= 1 && Data.ContinueFirstAttack)
        {
            ContinueAttack = true;
        }
        else
        {
            for (var t = 0f; !_isDamageSent && t <= LateHitTime; t += Runtime.Current.Clock.FrameTime)
            {
                yield return null;
            }
        }

        if (_isTargetDead || (IsAttackPrepared && ContinueAttack))
        {
            yield return SkillSequence();
        }
        else
        {
            SkillComplete();
        }
    }

    protected override void OnSkillComplete() => AttackEnded();

    protected override void OnInterrupt() => AttackEnded();

    protected override void StopSkillSequence()
    {
        base.StopSkillSequence();
        _finalizeAttackRoutine.Stop();
    }

    protected override void RegisterAnimatorEvents()
    {
        base.RegisterAnimatorEvents();
        if (_longAttack is not null)
        {
            _longAttack.DamageSending += CheckIsDamageSent;
        }
    }

    protected override void UnregisterAnimatorEvents()
    {
        base.UnregisterAnimatorEvents();
        if (_longAttack is not null)
        {
            _longAttack.DamageSending -= CheckIsDamageSent;
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.CHECK_FOR_HIT:
                SendDamage();
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_START:
                _longAttack?.StartCheckHit(IsAttackPrepared ? BuildDamage(CurrentAttackIndex) : null);
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_END:
                _longAttack?.StopCheckHit();
                CurrentAttackIndex += _isDamageSent ? 0 : 1;
                break;
        }
    }

    protected override void TargetUnitDead()
    {
        if (!IsAttackPrepared)
        {
            return;
        }

        var attacks = SelectedCombo.Attacks;
        if (CurrentAttackIndex == attacks.Count - 1 || attacks[CurrentAttackIndex].HasAttributes(DamageAttributesUtility.KnockDown))
        {
            StopSkillSequence();
            _finalizeAttackRoutine.Start(WaitFinalAttack());
            return;
        }

        _isTargetDead = true;
        _finalAttack = ConstructDamage(attacks[SelectedCombo.FindFinalAttack(CurrentAttackIndex)]).AsComboEnd();
    }

    protected virtual void StartAttack()
    {
        if (IsAttackPrepared)
        {
            StartSkillSequence();
            return;
        }

        DevLogs.LogError($"error while use attack index:{CurrentAttackIndex} attacks count:{SelectedCombo.Attacks.Count}");
        Interrupt();
    }

    protected virtual void TryAutoContinueAttack() => ContinueAttack = _isTargetDead;

    private void SelectCombo()
    {
        _isTargetDead = false;
        CurrentAttackIndex = 0;
        _damageObjects.Clear();
        for (var i = 0; i < SelectedCombo.Attacks.Count; i++)
        {
            _damageObjects.Enqueue(BuildDamage(i));
        }
    }

    private DamageObject BuildDamage(int index)
    {
        var damage = ConstructDamage(SelectedCombo.Attacks[index]);
        return index == SelectedCombo.Attacks.Count - 1 ? damage.AsComboEnd() : damage;
    }

    private IEnumerator Strike(DamageObject attack) =>
        UnitUtils.StartThreatAnimation(Unit, attack.AttackTrigger, () => _isAttackMissed || _isDamageSent);

    private void SendDamage()
    {
        var damage = _isTargetDead ? _finalAttack : IsAttackPrepared && _damageObjects.Count > 0 ? _damageObjects.Dequeue() : null;
        if (damage is null)
        {
            return;
        }

        var hit = ConstructDamage(damage);
        var hitUnits = Unit.CombatManager.TrySendDamage(_isTargetDead || _damageObjects.Count == 0 ? hit.AsComboEnd() : hit);
        _isAttackMissed = hitUnits.Count == 0;
        CheckIsDamageSent(hitUnits);
    }

    private void CheckIsDamageSent(IReadOnlyList<IUnit> hitUnits)
    {
        if (!_isTargetDead)
        {
            CheckIsTargetDead(hitUnits);
            CurrentAttackIndex = _isTargetDead ? int.MaxValue : CurrentAttackIndex + 1;
        }

        _isDamageSent = true;
    }

    private IEnumerator WaitFinalAttack()
    {
        for (var t = 0f; t <= Data.FinalAttackDuration;)
        {
            yield return null;
            t += Runtime.Current.Clock.FrameTime;
        }

        SkillComplete();
    }

    private void AttackEnded()
    {
        Unit.State.ResetThreat();
        StopSkillSequence();
        UnregisterAnimatorEvents();
        CurrentAttackIndex = 0;
        ContinueAttack = false;
        _isTargetDead = false;
        _longAttack?.StopCheckHit();
    }
}
