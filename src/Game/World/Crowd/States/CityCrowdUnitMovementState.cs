namespace Skyline.World.Crowd.States;

/// <summary>Walks to the next waypoint.</summary>
internal sealed class CityCrowdUnitMovementState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    public override void Enter()
    {
        State.IsPointReached = false;
        Trigger(CityCrowdAnimatorHelper.Walk);
        Agent.Areas = Ways;
        MoveTo(State.NextWaypoint!.Position, Configuration.WalkSpeed);
    }

    public override void OnUpdate()
    {
        if (Agent.RemainingDistance <= Configuration.DistanceToCompletePath)
        {
            State.IsPointReached = true;
            Stop();
            Trigger(CityCrowdAnimatorHelper.Idle);
        }
    }

    public override void Exit()
    {
        State.IsPointReached = false;
        Stop();
    }
}
