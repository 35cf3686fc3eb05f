/*
 * Brings the hero within reach of a target and strikes a randomly picked combo attack by attack.
 * SkillSequence takes the first found target and chooses a route: a dash, a run or a strike on the
 * spot. ComboAttackSequence then loops over ExecuteAttackSequence, which caches the damage and
 * plays the animation; its hit event makes SendDamage deal that damage. The loop goes on through
 * _continueAttack, which TryContinue sets from taps. _comboState holds the target and the position
 * in the combo, and is replaced at each use.
 */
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
using Skyline.Skills.Traversal.Leaping;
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

    /// <summary>Seconds without headway, and metres before an edge, after which a run ends.</summary>
    private const float RunPatience = 0.3f;
    private const float EdgeDistance = 2f;

    private static readonly UnitAttribute[] AttributesToRemoveOnFinal =
        [UnitAttributesUtility.UsingBaseAttack, UnitAttributesUtility.ForceMoving];

    private readonly IInputManager _inputManager;
    private readonly IVolumeScanner _dashTargetScanner;
    /// <summary>
    /// Watches for input during a run. When it stops playing by itself, the run has been
    /// interrupted.
    /// </summary>
    private readonly CoroutineContainer _autoRunInterruptListener = new();
    private readonly Collider[] _hitColliders = new Collider[AttackTargetsLimit];
    private readonly List<IUnit> _potentialTargets = [];
    private ComboState _comboState;
    private ButtonState _buttonState;
    /// <summary>
    /// Both are built before an attack's animation starts, since its hit event reads them.
    /// </summary>
    private DamageObject? _cachedMainDamage;
    private DamageObject? _cachedSideDamage;
    private bool _continueAttack;
    private bool _interruptByJoystick;

    public ComboAttackSkill(
        IUnit unit, ComboAttackSkillModel data, IConfigProviderService configProviderService, IInputManager inputManager)
        : base(unit, data, configProviderService)
    {
        _inputManager = inputManager;
        _comboState = PickCombo();
        _dashTargetScanner =
            data.DashRunCondition.GetScanner(configProviderService.Get<TargetsSearchConfig>() ?? new TargetsSearchConfig());
    }

    private bool IsJoystickFree => _inputManager.Input.Value.IsZero();

    /// <summary>From the air he leaps also at whoever is near: a combo is struck on the ground.</summary>
    private bool IsMeleeDistance => Unit.State.IsOnGround
        && UnitUtils.DistanceBetweenColliders(Unit, _comboState.ClosestTarget) <= Data.MeleeAttackDistance;

    /// <summary>
    /// Asks the scanner about this one target, so the dash's own condition decides, whoever else is
    /// near.
    /// </summary>
    private bool IsDashAvailable =>
        Data.DashConfigs.Count > 0 && _comboState.ClosestTarget is { } target && _dashTargetScanner.GetTargets(Unit, [target]).Count > 0;

    /// <summary>
    /// An attack needs a tap made during the previous one, except when IsFinalAttack holds.
    /// ComboAttackSequence lets the first one through.
    /// </summary>
    private bool CanGoOn => !_comboState.IsOver
        && _comboState.CanAttackTarget
        && Unit.State.IsOnGround
        && (_continueAttack || _comboState.IsFinalAttack);

    /// <summary>
    /// Records the input and returns false in every case. A tap stays latched until CanGoOn has
    /// used it; the button itself is kept because a press can turn a run into a dash.
    /// </summary>
    public override bool TryContinue(ButtonState buttonState)
    {
        _buttonState = buttonState;
        _continueAttack |= buttonState == ButtonState.Tap && _comboState.CanExecuteAttack;
        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        _interruptByJoystick = false;
        _comboState = PickCombo();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.UsingBaseAttack);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        _comboState.ClosestTarget = FoundTargets.FirstIfExists();
        FaceTarget();
        // A dash from here ends the skill, while a run leads into the combo. In melee distance
        // neither is needed.
        if (_comboState.ClosestTarget is { } target && !IsMeleeDistance)
        {
            if (IsDashAvailable)
            {
                yield return DashAttackSequence();
                SkillComplete();
                yield break;
            }

            if (IsJoystickFree && Data.AutoRunToTarget)
            {
                yield return MoveToTargetSequence(target);
            }
            else
            {
                // SendDamage hits ClosestTarget at whatever distance, so a target that stays out
                // of reach has to be dropped; he then strikes on the spot.
                _comboState.ClosestTarget = null;
            }
        }

        if (!_interruptByJoystick)
        {
            yield return ComboAttackSequence();
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        // An interruption can come in the middle of a run, so the run's leftovers are cleared here
        // as well.
        _autoRunInterruptListener.Stop();
        Unit.State.Attributes.TryRemove(AttributesToRemoveOnFinal);
        Unit.State.DisableMovementInput = false;
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            SendDamage();
        }
    }

    private ComboState PickCombo() => new(Unit, RandomUtility.GetRandom(Data.ComboConfigs));

    private IEnumerator MoveToTargetSequence(IUnit target)
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        _autoRunInterruptListener.Start(RunInterruptListener());
        var (nearest, delay) = (float.MaxValue, 0f);
        while (UnitUtils.DistanceBetweenColliders(Unit, target) >= ReachedDistance
            && _comboState.CanAttackTarget
            && _autoRunInterruptListener.IsPlaying)
        {
            // A gain of more than 0.1 on the shortest way so far counts as headway. With nearest
            // at 5, a way of 4.85 resets the delay, while 4.95 adds the frame's time and leaves
            // nearest at 5, so small gains can still add up.
            var way = (target.Body.Position - UnitBody.Position).ToHorizontalVector2();
            (nearest, delay) = way.Length() < nearest - 0.1f ? (way.Length(), 0f) : (nearest, delay + Runtime.Current.Clock.FrameTime);
            if (delay > RunPatience || IsAtEdge(way))
            {
                // Something stands between them, or the target is up on something: he would run on the spot, or into the canal.
                _comboState.ClosestTarget = null;
                break;
            }

            Unit.Movement.Move(way, isRun: true);
            yield return null;
        }

        // Has to be read before Stop below, after which the listener no longer plays in any case.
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

    /// <summary>Where he looks before he has turned to his way doesn't matter.</summary>
    private bool IsAtEdge(Vector2 way) =>
        Maths.Angle(UnitBody.Forward, way.ToVector3()) < 20f && EdgeSense.IsAtEdge(Unit, EdgeDistance);

    private IEnumerator RunInterruptListener()
    {
        while (!CanInterruptRun())
        {
            yield return null;
        }
    }

    private bool CanInterruptRun()
    {
        // Stored because SkillSequence skips the combo when the joystick took over; it also wins
        // over a press in the same frame.
        _interruptByJoystick =
            !IsJoystickFree || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.ControlledByJoystick);
        return _interruptByJoystick || (_buttonState == ButtonState.Press && IsDashAvailable);
    }

    /// <summary>
    /// Both callers come here after IsDashAvailable held, which ensures a dash to pick and a
    /// target.
    /// </summary>
    private IEnumerator DashAttackSequence()
    {
        var dash = RandomUtility.GetRandom(Data.DashConfigs);
        return StateMachine.Enter<DashState, DashConfig, DamageObject?, IUnit>(
            dash, ConstructDamage(dash.Damage), _comboState.ClosestTarget!).Play();
    }

    private IEnumerator ComboAttackSequence()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        // Registered for the combo alone, so hit events raised by a dash before it don't reach
        // SendDamage.
        RegisterAnimatorEvents();
        // Lets the first attack through without a tap; each pass then clears the flag, so the next
        // tap has to come while the attack plays.
        _continueAttack = true;
        while (CanGoOn)
        {
            _continueAttack = false;
            yield return ExecuteAttackSequence();
        }
    }

    private IEnumerator ExecuteAttackSequence()
    {
        CacheDamage(_comboState.CurrentAttack!);
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(_cachedMainDamage!.AttackTrigger).Play();
        // Moves on after the animation, because taps and hit events during it must still see the
        // current attack.
        _comboState.PrepareNextAttack();
        if (_comboState.ClosestTarget is { IsExist: true } target && UnitUtils.DistanceBetweenColliders(Unit, target) >= 0f)
        {
            FaceTarget();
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

        // Built separately because bystanders get other marks than the target: each attack counts
        // as a finished combo for them, even when it isn't the last one.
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

    /// <summary>
    /// Despite its name this also deals damage: things that aren't units are hit during the search.
    /// </summary>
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
                // The hero and the main target also fall through to this branch, and the IUnit
                // check keeps them from being hit here.
                thing.TakeHit(damage);
            }
        }
    }
}
