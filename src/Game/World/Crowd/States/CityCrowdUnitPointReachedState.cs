using Skyline.Utilities.Randomness;

namespace Skyline.World.Crowd.States;

/// <summary>Pauses at a waypoint, then chooses the next.</summary>
internal sealed class CityCrowdUnitPointReachedState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    private double _leaveTime;

    public override void Enter()
    {
        State.IsNextPointSelected = false;
        _leaveTime = Now + RandomUtility.GetRandom(State.NextWaypoint!.UnitWaitDuration);
    }

    public override void OnUpdate()
    {
        if (Now >= _leaveTime && !State.IsNextPointSelected)
        {
            State.PreviousWaypoint = State.NextWaypoint!;
            State.NextWaypoint = ChooseNextWaypoint();
            State.IsNextPointSelected = true;
        }
    }

    public override void Exit() => State.IsNextPointSelected = false;
}
