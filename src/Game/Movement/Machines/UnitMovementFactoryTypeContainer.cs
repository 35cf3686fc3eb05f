using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Movement.Machines;

/// <summary>The movement of one kind of unit.</summary>
public sealed class UnitMovementFactoryTypeContainer
{
    public UnitId Id { get; init; } = new("");

    public MovementStateMachineFactoryType FactoryType { get; init; }

    /// <summary>When null, the unit uses the default settings of its side.</summary>
    public ThirdPersonMovementSettings? Settings { get; init; }
}
