namespace Skyline.Movement.Machines;

/// <summary>Builds the movement of one kind of unit.</summary>
public interface IMovementStateMachineFactory
{
    IMovementStateMachine GetStateMachine(ThirdPersonMovementSettings settings);
}
