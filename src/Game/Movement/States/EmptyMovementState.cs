using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>The hub between movement states, also used while a skill or reaction moves the unit.</summary>
public sealed class EmptyMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override void Enter()
    {
        UnitUtils.ResetWalkingSurface(Unit);

        // Whatever interrupts a landing ends its crouch, or the hero would go on to perch where he stands.
        Attributes.TryRemove(UnitAttributesUtility.Crouch);
    }

    public override void Exit()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
