namespace Skyline.Movement.Machines;

/// <summary>The kinds of movement state machine.</summary>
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
