using System.Numerics;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>Where a flying hero begins, before it is known whether it stands or hovers.</summary>
public sealed class InitializingMovementState(IUnit unit) : AbstractMovementState(unit)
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
