using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>A unit's movement states and transitions.</summary>
public interface IMovementStateMachine : IStateMachine
{
    IBaseState? CurrentState { get; }
}
