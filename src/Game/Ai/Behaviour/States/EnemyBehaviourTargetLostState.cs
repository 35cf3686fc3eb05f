using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy runs to a point near where it last perceived its target.</summary>
public sealed class EnemyBehaviourTargetLostState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    private Vector3 _validatedPoint;
    private double _timeoutTime;
    private float _timeToStop;
    private float _distanceToStop;

    public override void Enter()
    {
        var direction = RandomServiceProvider.GetDefault().InsideUnitCircle().Normalized().ToVector3();
        var point = State.LastTargetPosition + direction * RandomUtility.GetRandom(Configuration.LastTargetPositionRandomOffsetRange);
        var movement = EnemyUnit.Movement;
        _timeoutTime = Now + Configuration.EnemyLooseTime;
        _timeToStop = MathF.Sqrt(movement.MaxSpeed / movement.Settings.Stats.MovementSpeedFading);
        _distanceToStop = movement.MaxSpeed * 0.5f * _timeToStop;
        _validatedPoint = Movement.ValidatePoint(point.WithY(EnemyTransform.Position.Y));
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        EnemyController.WaitTacticLoop(EnemyTactic.TargetLost);
        var direction = Movement.GetDirection(Movement.GetNextAgentPosition(_validatedPoint));
        if (!Movement.IsPathComplete)
        {
            Movement.StopMovement();
            State.IsReachPoint = true;
            return;
        }

        var distanceSquared = Vector3.DistanceSquared(EnemyTransform.Position, _validatedPoint);
        if (_timeoutTime - Now < _timeToStop || distanceSquared < _distanceToStop)
        {
            EnemyUnit.Movement.TrySlowStop();
        }
        else
        {
            EnemyUnit.Movement.Move(direction.ToHorizontalVector2(), isRun: true);
        }

        State.IsReachPoint = Now > _timeoutTime || EnemyUnit.Body.Radius >= distanceSquared;
    }

    public override void Exit()
    {
        State.IsReachPoint = false;
        State.TargetLostTime = Now;
    }
}
