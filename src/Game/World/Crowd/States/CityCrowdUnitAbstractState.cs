using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;
using Skyline.Utilities.StateMachines;

namespace Skyline.World.Crowd.States;

/// <summary>A state of a pedestrian, with the moves that several states share.</summary>
internal abstract class CityCrowdUnitAbstractState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration) : IBaseState
{
    protected const NavAreas Ways = NavAreas.Walkable | NavAreas.Crosswalk;

    protected CityCrowdUnitState State { get; } = state;

    protected CityCrowdUnitConfiguration Configuration { get; } = configuration;

    protected SceneObject Transform => State.Transform;

    protected NavMeshAgent Agent => State.NavigationAgent;

    protected static double Now => Runtime.Current.Clock.GameTime;

    protected Vector3 ToPlayer => State.Player.Body.Position - Transform.Position;

    protected bool HasArrived => Agent.RemainingDistance <= Agent.Radius;

    public abstract void Enter();

    public virtual void Exit()
    {
    }

    public virtual void OnUpdate()
    {
    }

    public void OnFixedUpdate()
    {
    }

    protected void Trigger(int trigger) => State.Animator.SetTrigger(trigger);

    protected void MoveTo(Vector3 destination, float speed)
    {
        // Whoever has fled into the road needs the road to get out of it.
        if (!Agent.IsOnNavMesh)
        {
            Agent.Areas |= NavAreas.Road;
        }

        Agent.Warp(Transform.Position);
        Agent.Speed = speed;
        Agent.SetDestination(destination);
        SetMoving(true);
    }

    /// <summary>Runs as near to a point as one can stay: it is chosen blindly and often lies in a building.</summary>
    protected void RunTo(Vector3 point)
    {
        Trigger(CityCrowdAnimatorHelper.Run);
        var onGround = point.WithY(Transform.Position.Y);
        Runtime.Current.Navigation.TryFindNearest(onGround, Configuration.LeavePanicRadius, NavAreas.Walkable, out var spot);

        // The nearest spot is the kerb itself, and a run may end a little before its goal.
        MoveTo(spot + (spot - onGround).Flat().Normalized() * (2f * Agent.Radius), Configuration.RunSpeed);
    }

    protected void Stop()
    {
        Agent.ResetPath();
        SetMoving(false);
    }

    protected void TurnTowards(Vector3 point)
    {
        var direction = (point - Transform.Position).Flat();
        if (!direction.IsZero())
        {
            var step = Configuration.AngularSpeed * Runtime.Current.Clock.FrameTime;
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(direction), step);
        }
    }

    /// <summary>A random neighbour of the previous waypoint; at a dead end the pedestrian turns back.</summary>
    protected CityCrowdWaypoint ChooseNextWaypoint()
    {
        var from = State.PreviousWaypoint;
        if (from.GetNext(State.IsMovingInBackwardDirection) is { } next)
        {
            return next;
        }

        State.IsMovingInBackwardDirection = !State.IsMovingInBackwardDirection;
        return from.GetNext(State.IsMovingInBackwardDirection)
            ?? throw new InvalidOperationException($"The waypoint at {from.Position} has no link.");
    }

    private void SetMoving(bool isMoving)
    {
        Agent.UpdatesPosition = Agent.UpdatesRotation = isMoving;
        Agent.IsStopped = !isMoving;
        Agent.NextPosition = Transform.Position;
    }
}
