using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Crowd.States;

/// <summary>Watches a fight from a safe distance, and cheers when it is won.</summary>
internal sealed class CityCrowdUnitCuriousState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    /// <summary>In metres a second: too slow to interrupt whoever cheers.</summary>
    private const float ShuffleSpeed = 0.4f;

    private double? _fightFinishTime;
    private bool _isMovingToPosition;

    public override void Enter()
    {
        _fightFinishTime = null;
        State.IsWatching = true;
        UpdateDestination();
    }

    public override void OnUpdate()
    {
        var pointOfInterest = GetPointOfInterest();
        if (!_isMovingToPosition)
        {
            TurnTowards(pointOfInterest);
        }
        else if (HasArrived)
        {
            _isMovingToPosition = false;
            Stop();
            Trigger(CityCrowdAnimatorHelper.Watch);

            // Several run to the same spot, and make room for each other there.
            Agent.Speed = ShuffleSpeed;
            Agent.UpdatesPosition = true;
        }

        if (!_isMovingToPosition && Vector3.Distance(pointOfInterest, Transform.Position) <= Configuration.WatchRadius.X)
        {
            UpdateDestination();
        }

        if (_fightFinishTime is null && State.Player.CombatManager.EnemyAround.Count == 0)
        {
            _fightFinishTime = Now;
            Trigger(CityCrowdAnimatorHelper.WatchWin);
        }

        if (Now >= _fightFinishTime + Configuration.WinFightAnimationDuration)
        {
            State.IsWatching = false;
        }
    }

    public override void Exit()
    {
        State.IsWatching = false;
        Stop();
    }

    private Vector3 GetPointOfInterest()
    {
        var enemies = State.Player.CombatManager.EnemyProvider.AliveEnemies;
        var sum = State.Player.Body.Position;
        for (var i = 0; i < enemies.Count; i++)
        {
            sum += enemies[i].Body.Position.WithY(Transform.Position.Y);
        }

        return sum / (enemies.Count + 1);
    }

    private void UpdateDestination()
    {
        _isMovingToPosition = true;
        RunTo(State.Player.Body.Position - ToPlayer.Normalized() * Configuration.WatchRadius.Y);
    }
}
