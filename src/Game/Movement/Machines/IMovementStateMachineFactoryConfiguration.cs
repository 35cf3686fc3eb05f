using Skyline.Units;

namespace Skyline.Movement.Machines;

/// <summary>Which movement a unit has.</summary>
public interface IMovementStateMachineFactoryConfiguration
{
    ThirdPersonMovementSettings GetStateMachineSettings(IUnit unit);

    MovementStateMachineFactoryType GetStateMachineFactoryType(IUnit unit);
}
