using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <inheritdoc cref="IMovementStateMachine"/>
public sealed class ThirdPersonMovementStateMachine : StateMachine, IMovementStateMachine
{
    public IBaseState? CurrentState => ActiveState;
}
