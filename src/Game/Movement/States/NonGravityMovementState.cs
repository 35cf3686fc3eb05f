using System.Numerics;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>Leaves a unit where it is, also in mid-air.</summary>
public sealed class NonGravityMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override void Enter()
    {
    }

    public override void Exit()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
