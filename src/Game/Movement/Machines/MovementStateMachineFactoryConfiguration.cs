using Skyline.Units;

namespace Skyline.Movement.Machines;

/// <summary>Movement configuration per unit kind, with defaults.</summary>
public sealed class MovementStateMachineFactoryConfiguration : IMovementStateMachineFactoryConfiguration
{
    public List<UnitMovementFactoryTypeContainer> UnitMovementFactoryTypeSet { get; init; } = [];

    public MovementStateMachineFactoryType PlayerBaseFactoryType { get; init; } = MovementStateMachineFactoryType.BasePlayer;

    public MovementStateMachineFactoryType EnemyBaseFactoryType { get; init; } = MovementStateMachineFactoryType.BaseEnemy;

    public ThirdPersonMovementSettings EnemyBaseFactorySettings { get; init; } = new();

    public ThirdPersonMovementSettings PlayerBaseFactorySettings { get; init; } = new();

    public ThirdPersonMovementSettings GetStateMachineSettings(IUnit unit) =>
        Find(unit)?.Settings ?? (UnitUtils.IsPlayer(unit) ? PlayerBaseFactorySettings : EnemyBaseFactorySettings);

    public MovementStateMachineFactoryType GetStateMachineFactoryType(IUnit unit) =>
        Find(unit)?.FactoryType ?? (UnitUtils.IsPlayer(unit) ? PlayerBaseFactoryType : EnemyBaseFactoryType);

    private UnitMovementFactoryTypeContainer? Find(IUnit unit) =>
        UnitMovementFactoryTypeSet.Find(container => container.Id == unit.Stats.Preset.Id);
}
