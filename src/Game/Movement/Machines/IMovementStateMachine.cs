using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>A unit's movement states and the ways between them.</summary>
public interface IMovementStateMachine : IStateMachine
{
    IBaseState? CurrentState { get; }
}
