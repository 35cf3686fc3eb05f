using System.Numerics;
using Skyline.Units;

namespace Skyline.Movement.States.Climbing;

/// <summary>Idles while a skill takes a climber over an edge.</summary>
public sealed class ClimbTransitionsMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public bool IsAvailable() => State.IsClimbing && HasActiveSkills;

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
