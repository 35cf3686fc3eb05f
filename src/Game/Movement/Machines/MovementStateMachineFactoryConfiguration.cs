namespace Skyline.Movement.Machines;

/// <summary>The movement of every kind of unit, and what holds for all others.</summary>
public sealed class MovementStateMachineFactoryConfiguration
{
    public List<UnitMovementFactoryTypeContainer> UnitMovementFactoryTypeSet { get; init; } = [];

    public MovementStateMachineFactoryType PlayerBaseFactoryType { get; init; } = MovementStateMachineFactoryType.BasePlayer;

    public MovementStateMachineFactoryType EnemyBaseFactoryType { get; init; } = MovementStateMachineFactoryType.BaseEnemy;

    public ThirdPersonMovementSettings EnemyBaseFactorySettings { get; init; } = new();

    public ThirdPersonMovementSettings PlayerBaseFactorySettings { get; init; } = new();
}
