using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Crowd.States;

/// <summary>Places the pedestrian between its two waypoints.</summary>
internal sealed class CityCrowdUnitInitialState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    public override void Enter()
    {
        var next = (State.NextWaypoint ??= ChooseNextWaypoint()).Position;
        var position = Vector3.Lerp(State.PreviousWaypoint.Position, next, State.InitialDistanceToNextPoint);
        Transform.SetPositionAndRotation(position, Maths.LookRotation(next - position));
        Agent.Areas = Ways;
        Agent.Warp(position);
        Stop();
        Trigger(CityCrowdAnimatorHelper.Idle);
        State.Animator.SetBool(CityCrowdAnimatorHelper.IsFemale, Configuration.IsFemale);
    }
}
