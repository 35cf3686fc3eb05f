using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat;

/// <summary>
/// A hero's combo: closes the distance to the target and attacks as long as the player taps. The target is always hit, as is anyone in the
/// way.
/// </summary>
public sealed class ComboAttackSkill : AbstractActiveSkill<ComboAttackSkillModel>
{
    private const int AttackTargetsLimit = 15;

    /// <summary>The gap to the target at which a run ends.</summary>
    private const float ReachedDistance = 0.2f;

    private static readonly UnitAttribute[] AttributesToRemoveOnFinal =
        [UnitAttributesUtility.UsingBaseAttack, UnitAttributesUtility.ForceMoving];

    private readonly IInputManager _inputManager;
    private readonly IVolumeScanner _dashTargetScanner;
    private readonly CoroutineContainer _autoRunInterruptListener = new();
    private readonly CoroutineContainer _move = new();
    private readonly Collider[] _hitColliders = new Collider[AttackTargetsLimit];
    private readonly List<IUnit> _potentialTargets = [];
    private ComboState _comboState;
    private ButtonState _buttonState;
    private DamageObject? _cachedMainDamage;
    private DamageObject? _cachedSideDamage;
    private bool _continueAttack;
    private bool _isLastBlow;
    private bool _isNextComboAsked;
    private bool _interruptByJoystick;
    private double? _hitTime;
    private double _endTime = double.NegativeInfinity;

    public ComboAttackSkill(
        IUnit unit, ComboAttackSkillModel data, IConfigProviderService configProviderService, IInputManager inputManager)
        : base(unit, data, configProviderService)
    {
        _inputManager = inputManager;
        _comboState = DrawCombo();
        _dashTargetScanner =
            data.DashRunCondition.GetScanner(configProviderService.Get<TargetsSearchConfig>() ?? new TargetsSearchConfig());
    }

    private bool IsJoystickFree => _inputManager.Input.Value.IsZero();

    private bool IsMeleeDistance => UnitUtils.DistanceBetweenColliders(Unit, _comboState.ClosestTarget) <= Data.MeleeAttackDistance;

    private bool IsRecovered => Runtime.Current.Clock.GameTime - _hitTime >= (_isLastBlow ? Data.NextComboDelay : Data.FollowUpDelay);

    private bool IsNextMoveDue => _isLastBlow ? _isNextComboAsked : _continueAttack || !_comboState.CanAttackTarget;

    private bool IsDashAvailable =>
        Data.DashConfigs.Count > 0 && _comboState.ClosestTarget is { } target && _dashTargetScanner.GetTargets(Unit, [target]).Count > 0;

    private bool CanGoOn => !_comboState.IsOver
        && _comboState.CanAttackTarget
        && Unit.State.IsOnGround
        && (_continueAttack || _comboState.IsFinalAttack);

    public override void Interrupt()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        base.Interrupt();
    }

    public override bool TryContinue(ButtonState buttonState)
    {
        _buttonState = buttonState;
        if (buttonState != ButtonState.None && CanTriggerUse(buttonState))
        {
            _continueAttack |= _comboState.CanExecuteAttack;
            _isNextComboAsked |= _isLastBlow && _hitTime is not null;
        }

        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        if (!_comboState.CanExecuteAttack || Runtime.Current.Clock.GameTime - _endTime > Data.ComboWindow)
        {
            _comboState = DrawCombo();
        }

        Unit.State.Attributes.TryApply(UnitAttributesUtility.UsingBaseAttack);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        do
        {
            yield return EngageSequence();
        }
        while (TryBeginNextCombo());

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _move.Stop();
        _autoRunInterruptListener.Stop();
        Unit.State.Attributes.TryRemove(AttributesToRemoveOnFinal);
        Unit.State.DisableMovementInput = false;
        UnregisterAnimatorEvents();

        // A combo that was cut after its last hit has nothing to go on with.
        _endTime = CanBeInterrupted ? double.NegativeInfinity : Runtime.Current.Clock.GameTime;
        CanBeInterrupted = false;
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            _hitTime = Runtime.Current.Clock.GameTime;
            SendDamage();
        }
    }

    private ComboState DrawCombo() => new(Unit, RandomUtility.GetRandom(Data.ComboConfigs));

    private IEnumerator EngageSequence()
    {
        _cachedMainDamage = _cachedSideDamage = null;
        _interruptByJoystick = _isLastBlow = _isNextComboAsked = false;
        _comboState.ClosestTarget = FoundTargets.Count > 0 ? FoundTargets[0] : null;
        FaceTarget();
        if (_comboState.ClosestTarget is not null && !IsMeleeDistance)
        {
            if (IsDashAvailable)
            {
                yield return DashAttackSequence();
                yield return ContinueComboSequence();
                yield break;
            }

            yield return ApproachSequence();
        }

        if (!_interruptByJoystick)
        {
            yield return ComboAttackSequence();
        }
    }

    private bool TryBeginNextCombo()
    {
        if (!_isNextComboAsked || !TrySearchTargets())
        {
            return false;
        }

        CanBeInterrupted = false;
        _comboState = DrawCombo();
        return true;
    }

    /// <summary>Runs to a target out of reach, or gives it up when the player steers.</summary>
    private IEnumerator ApproachSequence()
    {
        if (IsJoystickFree && Data.AutoRunToTarget)
        {
            return MoveToTargetSequence(_comboState.ClosestTarget!);
        }

        _comboState.ClosestTarget = null;
        return Enumerable.Empty<object>().GetEnumerator();
    }

    private IEnumerator MoveToTargetSequence(IUnit target)
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        Unit.State.DisableMovementInput = true;
        _autoRunInterruptListener.Start(RunInterruptListener());
        while (UnitUtils.DistanceBetweenColliders(Unit, target) >= ReachedDistance && _autoRunInterruptListener.IsPlaying)
        {
            Unit.Movement.Move((target.Body.Position - UnitBody.Position).ToHorizontalVector2(), isRun: true);
            yield return null;
        }

        var isInterrupted = !_autoRunInterruptListener.IsPlaying;
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        Unit.Movement.StopMove();
        Unit.State.DisableMovementInput = false;
        _autoRunInterruptListener.Stop();
        if (isInterrupted && !_interruptByJoystick)
        {
            yield return DashAttackSequence();
        }
    }

    private IEnumerator RunInterruptListener()
    {
        while (!CanInterruptRun())
        {
            yield return null;
        }
    }

    private bool CanInterruptRun()
    {
        _interruptByJoystick =
            !IsJoystickFree || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.ControlledByJoystick);
        return _interruptByJoystick || (_buttonState == ButtonState.Press && IsDashAvailable);
    }

    private IEnumerator DashAttackSequence()
    {
        // The speed of a flight would else push the hero into his target once the blows are over.
        UnitBody.Velocity = Vector3.Zero;
        var dash = RandomUtility.GetRandom(Data.DashConfigs);
        var state = StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(
            dash, ConstructDamage(dash.Damage), _comboState.ClosestTarget!);
        return Perform(state.Play(), isLast: false);
    }

    private IEnumerator ComboAttackSequence()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        _continueAttack = true;
        return ContinueComboSequence();
    }

    private IEnumerator ContinueComboSequence()
    {
        while (CanGoOn)
        {
            yield return ExecuteAttackSequence();
        }
    }

    private IEnumerator ExecuteAttackSequence()
    {
        CacheDamage(_comboState.CurrentAttack!);
        var state = StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(_cachedMainDamage!.AttackTrigger);
        yield return Perform(state.Play(), _comboState.IsLastAttack);
        _comboState.PrepareNextAttack();
        if (_comboState.ClosestTarget is { IsExist: true } target && UnitUtils.DistanceBetweenColliders(Unit, target) >= 0f)
        {
            FaceTarget();
        }
    }

    /// <summary>Plays a dash or a blow. Soon after its hit the next blow cuts it short; after the last one any button does.</summary>
    private IEnumerator Perform(IEnumerator move, bool isLast)
    {
        (_continueAttack, _isLastBlow, _hitTime) = (false, isLast, null);
        _move.Start(move);
        while (_move.IsPlaying && !(IsRecovered && IsNextMoveDue))
        {
            CanBeInterrupted = isLast && IsRecovered;
            StepIn();
            yield return null;
        }

        _move.Stop();
    }

    private void StepIn()
    {
        if (_hitTime is null && _cachedMainDamage is not null && _comboState.ClosestTarget is { IsExist: true } target
            && UnitUtils.DistanceBetweenColliders(Unit, target) - Data.StrikeDistance is > 0f and var gap)
        {
            var step = MathF.Min(gap, Data.StepSpeed * Runtime.Current.Clock.FrameTime);
            UnitBody.Move((target.Body.Position - UnitBody.Position).Flat().Normalized() * step);
        }
    }

    private void FaceTarget() => StateMachine.Enter<TurnToTarget, SceneObject?>(_comboState.ClosestTarget?.Body.Transform);

    private void CacheDamage(DamageObject attack)
    {
        _cachedMainDamage = ConstructDamage(attack);
        if (_comboState.IsLastAttack)
        {
            _cachedMainDamage.AsComboEnd();
        }

        _cachedSideDamage = ConstructDamage(attack);
        _cachedSideDamage.Data.Attributes.Add(DamageAttributesUtility.ComboFinished);
        _cachedSideDamage.Data.Attributes.Add(DamageAttributesUtility.IgnoreDeathValidationReactions);
        foreach (var reaction in _cachedSideDamage.Reactions.Reactions.OfType<HitReactionData>())
        {
            reaction.DisableControlDistance = true;
        }
    }

    private void SendDamage()
    {
        if (_cachedMainDamage is null || _cachedSideDamage is null)
        {
            return;
        }

        FindSideTargets(_cachedMainDamage);
        if (_potentialTargets.Count > 0)
        {
            Unit.CombatManager.SendDamage(_cachedSideDamage, _potentialTargets);
        }

        if (_comboState.ClosestTarget is { } target)
        {
            Unit.CombatManager.SendDamage(_cachedMainDamage, [target]);
        }
    }

    private void FindSideTargets(DamageObject damage)
    {
        _potentialTargets.Clear();
        var count = UnitUtils.GetCollidersInDamageArea(Unit, damage, Unit.CombatManager.HitLayers, _hitColliders, UnitBody.Position);
        for (var i = 0; i < count; i++)
        {
            if (_hitColliders[i].Object.Get<IUnit>() is { } unit && unit != Unit && unit != _comboState.ClosestTarget)
            {
                _potentialTargets.Add(unit);
            }
            else if (_hitColliders[i].Object.Get<IDamagable>() is { } thing and not IUnit)
            {
                thing.TakeHit(damage);
            }
        }
    }
}
