using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>Holds the unit still while a cutscene plays.</summary>
public sealed class CinematicMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override void Enter()
    {
        Attributes.TryRemove(UnitAttributesUtility.Landing);
        Attributes.TryRemove(UnitAttributesUtility.FloatInAir);
        Body.Velocity = Vector3.Zero;
    }

    public override void Exit() => UnitUtils.ResetWalkingSurface(Unit);

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
