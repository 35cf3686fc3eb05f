using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;

namespace Skyline.World.Crowd.States;

/// <summary>Runs from an enemy, across roads too.</summary>
internal sealed class CityCrowdUnitPanicState(
    CityCrowdUnitState state, CityCrowdUnitConfiguration configuration, CityCrowdUnitSenses senses)
    : CityCrowdUnitAbstractState(state, configuration)
{
    private Vector3 Enemy => State.ClosestEnemy!.Position;

    public override void Enter()
    {
        Agent.Areas = Ways | NavAreas.Road;
        Flee();
    }

    public override void OnUpdate()
    {
        if (!HasArrived)
        {
            return;
        }

        if (senses.IsEnemyNearby())
        {
            Flee();
            return;
        }

        State.HasEnemyNearby = false;
        Trigger(CityCrowdAnimatorHelper.Idle);
        Stop();
        if (Vector3.Distance(Enemy, State.NextWaypoint!.Position) < Vector3.Distance(Enemy, State.PreviousWaypoint.Position))
        {
            // Going on would lead straight back to the enemy.
            State.TurnBack();
        }
    }

    public override void Exit()
    {
        // The flight nearly always ends by leaving this state; a flag left set would stop the greeting for all later lives.
        State.HasEnemyNearby = false;
        State.ClosestEnemy = null;
        Stop();
        Agent.Areas = Ways;
    }

    private void Flee() => RunTo(Enemy + (Transform.Position - Enemy).Normalized() * Configuration.LeavePanicRadius);
}
