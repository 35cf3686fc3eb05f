using Skyline.Units;

namespace Skyline.Movement.Machines;

/// <summary>Builds the movement of any unit.</summary>
public interface IAbstractMovementStateMachineFactory
{
    IMovementStateMachineFactory GetFactory(IUnit unit);

    IMovementStateMachine GetStateMachine(IUnit unit);
}
