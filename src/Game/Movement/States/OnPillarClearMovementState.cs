using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>For heroes who don't perch: they stand up again at once.</summary>
public sealed class OnPillarClearMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override void Enter() => Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);

    public override void Exit()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
