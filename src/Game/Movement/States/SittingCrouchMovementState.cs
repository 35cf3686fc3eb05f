using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>The crouch after a landing, until the hero moves.</summary>
public sealed class SittingCrouchMovementState(IUnit unit, ICameraManager cameraManager) : AbstractMovementState(unit)
{
    public override void Enter()
    {
        UseCamera(cameraManager, CameraType.Game);
        Body.Velocity = Vector3.Zero;
    }

    public override void Exit()
    {
        Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        UnitUtils.ResetWalkingSurface(Unit);
    }

    public override void OnFixedUpdate() => TrySetWalkingSurface();

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (speed != 0f && !moveDirection.IsZero())
        {
            Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
            return;
        }

        if (!HasLostGround())
        {
            StepBackFromEdge();
        }
    }
}
