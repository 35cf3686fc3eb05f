using System.Collections;
using System.Numerics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics;

/// <summary>Base of the movement tactics: their duration, walking to a selected point and turning on the spot.</summary>
public abstract class AbstractBaseTactic<T>(EnemyController enemy, T config) : IMovementTactic
    where T : IMovementTacticConfig
{
    /// <summary>Seconds between updates of a turn.</summary>
    private const double RotateInterval = 0.05;

    /// <summary>Seconds without progress after which the unit gives up its point.</summary>
    private const double MaxStallTime = 0.8;

    /// <summary>Seconds for which a unit that was held up stands before it goes elsewhere.</summary>
    private const double RestTime = 1;

    private double _completeTime;
    private double _restEndTime;

    public Vector3 TargetPoint { get; private set; }

    public virtual bool IsComplete => Now >= _completeTime;

    protected static double Now => Runtime.Current.Clock.GameTime;

    protected EnemyController Enemy { get; } = enemy;

    protected T Config { get; } = config;

    protected CoroutineContainer RotateToTargetRoutine { get; } = new();

    protected IUnit Unit => Enemy.Unit;

    protected Vector3 Position => Unit.Body.Position;

    /// <summary>Whether <see cref="TargetPoint"/> is still to be walked to.</summary>
    protected bool IsPointSelected { get; set; }

    /// <summary>Whether the unit stands at <see cref="TargetPoint"/>.</summary>
    protected bool IsReachedPoint => Unit.Body.Radius >= (TargetPoint - Position).Flat().LengthSquared();

    private bool IsRun =>
        Config.MoveSpeed == MoveSpeed.Default ? Unit.Movement.Settings.Stats.RunByDefault : Config.MoveSpeed == MoveSpeed.Run;

    public void Enter()
    {
        _completeTime = Now + Config.RandomDuration;
        _restEndTime = 0;
        SetTurn(false);
        OnEnter();
    }

    public void Exit()
    {
        SetTurn(false);
        RotateToTargetRoutine.Stop();
        TargetPoint = Position;
        OnExit();
    }

    public void Update(float deltaTime)
    {
        if (Enemy.Data?.Target is { IsExist: true } target)
        {
            OnUpdate(target);
        }
    }

    protected virtual void OnEnter() => TargetPoint = Position;

    protected virtual void OnExit() => IsPointSelected = false;

    protected abstract void OnUpdate(IUnit target);

    /// <summary>The horizontal unit direction from the target to the enemy.</summary>
    protected Vector3 DirectionFrom(IUnit target) => (Position - target.Body.Position).Flat().Normalized();

    protected void SelectPoint(Vector3 point)
    {
        TargetPoint = Enemy.EnemyMovement.ValidatePoint(point);
        IsPointSelected = true;
    }

    /// <summary>
    /// Walks toward <see cref="TargetPoint"/> for this frame, or slows down if it is reached or unreachable. A unit that is held up stands
    /// for a moment instead of walking on the spot, and then needs another point.
    /// </summary>
    protected void TryReachPoint(IUnit target)
    {
        if (Now < _restEndTime)
        {
            TryStand(target);
            return;
        }

        var movement = Enemy.EnemyMovement;
        var direction = movement.GetDirection(movement.GetNextAgentPosition(TargetPoint)).ToHorizontalVector2();
        if (!movement.IsPathComplete || Vector3.DistanceSquared(Position, TargetPoint) < Unit.Body.Radius)
        {
            Unit.Movement.TrySlowStop();
            return;
        }

        if (Config.LookAtTarget)
        {
            Unit.Movement.MoveAndLook(direction, -DirectionFrom(target).ToHorizontalVector2(), IsRun);
        }
        else
        {
            Unit.Movement.Move(direction, IsRun);
        }

        if (Enemy.StallTime > MaxStallTime)
        {
            _restEndTime = Now + RestTime;
            IsPointSelected = false;
            movement.StopMovement();
        }
    }

    /// <summary>Slows down and then turns to the target; true once the unit stands.</summary>
    protected bool TryStand(IUnit target)
    {
        var isStopped = Unit.Movement.TrySlowStop();
        if (isStopped)
        {
            TryLookAtTarget(target);
        }

        return isStopped;
    }

    private void TryLookAtTarget(IUnit target)
    {
        if (Config.LookAtTarget && !RotateToTargetRoutine.IsPlaying
            && GetAngleToTarget(target) is var angle && MathF.Abs(angle) >= Config.AngleToStartRotation)
        {
            RotateToTargetRoutine.Start(RotateToTarget(target, angle, RandomUtility.GetRandom(Config.DelayBeforeRotate)));
        }
    }

    /// <summary>Positive if the target is to the left.</summary>
    private float GetAngleToTarget(IUnit target) =>
        target.IsExist && Unit.IsExist ? Maths.SignedAngle((target.Body.Position - Position).Flat(), Unit.Body.Forward, Maths.Up) : 0f;

    /// <summary>The turn animation's root motion rotates the body; this only steers the animation.</summary>
    private IEnumerator RotateToTarget(IUnit target, float angle, float delay)
    {
        yield return Wait.Seconds(delay);
        SetRotationDirection(angle);
        var clipEndTime = Now;
        for (var current = angle; MathF.Abs(current) > Config.AngleToStopRotation;)
        {
            // Clips with root motion don't loop, so a long turn plays the clip several times.
            if (Now >= clipEndTime)
            {
                clipEndTime = Now + Unit.Animator.SetTrigger(UnitAnimatorUtility.RotationStartTrigger, 0);
            }

            yield return Wait.Seconds(RotateInterval);
            UnitUtils.ResetSkinLookDirection(Unit);
            current = GetAngleToTarget(target);
            var eased = Maths.MoveTowards(angle, current, Config.RotateSpeed);
            angle = MathF.Abs(current) > MathF.Abs(eased) ? current : eased;
            SetRotationDirection(angle);
        }

        SetTurn(false);
    }

    private void SetRotationDirection(float angle)
    {
        var direction = Math.Clamp(-angle / Config.AngleOfRotateAnimation, -1f, 1f);
        Unit.Animator.SetAnimatorFloat(UnitAnimatorUtility.RotateDirectionIsRightParameterHash, direction);
        SetTurn(true);
    }

    private void SetTurn(bool isTurning) => Unit.Animator.SetAnimatorBool(UnitAnimatorUtility.RotationEnabledParameterHash, isTurning);
}
