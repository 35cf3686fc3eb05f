using Skyline.Movement.Machines;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Tells the movement factory which state machine and settings each unit has.</summary>
public static class MovementMachines
{
    /// <summary>A player unit without a row of its own moves as the first hero does.</summary>
    public static MovementStateMachineFactoryConfiguration Create(IEnumerable<HeroDefinition> heroes)
    {
        List<UnitMovementFactoryTypeContainer> rows = [.. heroes.Select(static hero =>
            new UnitMovementFactoryTypeContainer { Id = hero.Id, FactoryType = hero.MovementType, Settings = hero.CreateMovement() })];
        return new MovementStateMachineFactoryConfiguration
        {
            UnitMovementFactoryTypeSet = rows,
            PlayerBaseFactorySettings = rows[0].Settings!,
            EnemyBaseFactorySettings = new ThirdPersonMovementSettings { GroundedSettings = MovementTuning.Ground() },
        };
    }
}
