/*
 * Carries a unit to a target over the length of a jump animation and strikes at the animation's
 * hit event. Enter records both positions and listens for the event if there is damage; Play then
 * runs an optional preparation, the dash, a possible fall, a last move and an optional strike
 * animation. Each step works out the goal anew, so the dash follows a moving target. The event and
 * the dash share _isDamageSend: once the event has set it, the dash reports no threat.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.States;

/// <summary>Dashes at a target and strikes it. The threat that grows meanwhile lets the target see it coming.</summary>
public sealed class DashState(IUnit unit) : BaseSkillState(unit), IPayloadState<DashConfig, DamageObject?, IUnit>
{
    /// <summary>
    /// Preparation raises the threat from 0 to 0.3 and the dash from 0.3 to 0.7; the strike
    /// animation goes on from the minimal threat plus 0.7.
    /// </summary>
    private const float ThreatForPreparation = 0.3f;
    private const float ThreatForLerp = 0.4f;

    private DashConfig _config = null!;
    private IUnit _target = null!;
    private GuidedLeap _leap = null!;
    private Vault? _vault;
    private Vector3 _playerStartPosition;
    /// <summary>
    /// Refreshed while the target exists, so that a dash at a target that disappears still has
    /// somewhere to end.
    /// </summary>
    private Vector3 _targetLastPosition;
    private DamageObject? _dashDamage;
    /// <summary>
    /// Set by the hit event even if the strike misses. It isn't reset on Enter; the factory makes a
    /// new state for each dash.
    /// </summary>
    private bool _isDamageSend;

    public void Enter(DashConfig config, DamageObject? dashDamage, IUnit target)
    {
        _config = config;
        _dashDamage = dashDamage;
        _target = target;
        _leap = new GuidedLeap(Unit);

        // Low things don't stop enemies.
        _vault = UnitUtils.IsPlayer(Unit) ? new Vault(Unit) : null;
        _playerStartPosition = Unit.Body.Position;
        _targetLastPosition = target.Body.Position;
        if (dashDamage is not null)
        {
            Unit.Animator.RegisterAnimatorEvent(HandleAnimationEvent);
        }
    }

    public override void Exit()
    {
        Unit.Movement.DisableRootMotion = false;
        Unit.Animator.UnregisterAnimatorEvent(HandleAnimationEvent);
    }

    public override IEnumerator Play()
    {
        if (_config.PlayPrepare)
        {
            yield return Prepare();
        }

        Unit.Movement.LookAtTarget(_target.Body.Position, ignoreState: true);
        yield return CoroutineExtention.StartLerp(Unit.Animator.SetTrigger(_config.JumpAnimation), LerpPlayerPosition);

        // Beside a hurdle that ended right before his goal, he may still be coming down.
        for (var height = float.MaxValue; _vault is { IsFalling: true } && Unit.Body.Position.Y < height;)
        {
            height = Unit.Body.Position.Y;
            LerpPlayerPosition(1f);
            yield return null;
        }

        // A blocked leap leaves the unit where it was stopped; moving it to the goal would take it
        // past the obstacle.
        if (!_leap.IsBlocked)
        {
            Unit.Body.MoveTo(GetNextPlayerPosition(1f));
        }

        Unit.Body.MoveBodyToAnimator();
        if (_config.PlayDamageAnimation)
        {
            yield return UnitUtils.StartThreatAnimation(
                Unit, _config.DamageAnimation, () => _isDamageSend,
                baseThreat: UnitUtils.MinimalThreat + ThreatForPreparation + ThreatForLerp);
        }
    }

    private IEnumerator Prepare()
    {
        var duration = Unit.Animator.SetTrigger(_config.PrepareAnimation);
        for (var elapsed = 0f; elapsed < duration; elapsed += Runtime.Current.Clock.FrameTime)
        {
            // Halfway through the clip this gives 0.5 * 0.3 = 0.15.
            UnitUtils.SetAttackThreatProgress(Unit, elapsed / duration * ThreatForPreparation);
            yield return null;
        }
    }

    private void LerpPlayerPosition(float t)
    {
        var position = GetNextPlayerPosition(t);
        _leap.MoveTo(_vault?.Lift(position, GetTargetPosition()) ?? position);
        if (_vault is { IsSidestep: true })
        {
            Unit.Movement.LookAtTarget(_targetLastPosition, ignoreState: true);
        }

        // At t = 0.5 this gives 0.5 * 0.4 + 0.3 = 0.5, and 0 once the hit event has come.
        UnitUtils.SetAttackThreatProgress(Unit, _isDamageSend ? 0f : t * ThreatForLerp + ThreatForPreparation);
    }

    /// <summary>
    /// The clamp keeps a curve that overshoots, say to 1.1, from carrying the unit past the goal.
    /// </summary>
    private Vector3 GetNextPlayerPosition(float t) =>
        Vector3.Lerp(_playerStartPosition, GetTargetPosition(), Math.Clamp(_config.JumpCurve.Evaluate(t), 0f, 1f));

    /// <summary>The position in front of the target, in multiples of both radii, or beside him if something stands there.</summary>
    private Vector3 GetTargetPosition()
    {
        if (_target.IsExist)
        {
            _targetLastPosition = _target.Body.Position;
        }

        var delta = _targetLastPosition - Unit.Body.Position;
        var radii = _target.Body.Radius + Unit.Body.Radius;
        var offset = _config.JumpToTargetOffsetVector * radii;
        // X shortens the way along the ground: radii of 0.5 each and an X of 1.5 stop the unit 1.5
        // before the target. Y, also multiplied by the radii, shifts the height: 0 keeps the
        // target's, while a product of 1 gives the unit's own.
        var goal = _targetLastPosition - delta.Flat().Normalized() * offset.X - Maths.Up * (delta.Y * offset.Y);
        return _vault?.FindLanding(goal, _targetLastPosition) ?? goal;
    }

    private void HandleAnimationEvent(string eventName)
    {
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT || _dashDamage is null)
        {
            return;
        }

        // Set before the reach test, so that a miss also ends the threat.
        _isDamageSend = true;
        if (!_leap.IsBlocked && LandingPoint.IsInReach(Unit, _target))
        {
            _target.Movement.StopMove();
            Unit.CombatManager.SendDamage(_dashDamage, [_target]);
        }

        Unit.State.ResetThreat();
    }
}
