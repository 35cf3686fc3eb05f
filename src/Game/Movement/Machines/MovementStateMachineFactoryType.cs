namespace Skyline.Movement.Machines;

/// <summary>The ways of moving.</summary>
public enum MovementStateMachineFactoryType
{
    BasePlayer,
    BaseEnemy,
    Velkar,
    Tolvark,
    Gromdar,
    Quillon,
    Morrath,
    Kelvo,
    Valdric,
}
