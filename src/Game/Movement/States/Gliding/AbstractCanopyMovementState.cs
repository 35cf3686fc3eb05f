using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States.Gliding;

/// <summary>Hangs under the glider wing, which replaces the shield for the time. It never ends by itself.</summary>
public abstract class AbstractCanopyMovementState(IUnit unit, ICameraManager cameraManager) : AbstractMovementState(unit)
{
    public override void Enter()
    {
        Attributes.TryApply(UnitAttributesUtility.GlidingInAir);
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsGroundedParameterHash, false);
        cameraManager.SetCamera(CameraType.Gliding);
        ShowWing(true);
    }

    public override void Exit()
    {
        cameraManager.SetCamera(CameraType.Game);
        Body.Transform?.Rotation = Maths.Euler(0f, Maths.Heading(Body.Forward), 0f);
        Attributes.TryRemove(UnitAttributesUtility.GlidingInAir);
        ShowWing(false);
    }

    /// <summary>Moves the body by its velocity, bends the wings, and catches any wall.</summary>
    protected void Fly(Vector3 tilt)
    {
        Body.ApplyVelocity(FrameTime);
        Animator.Wings?.SetTilt(tilt);
        TryStartWallRunning(90f, ignoreJoystick: true, delay: 0f);
    }

    private void ShowWing(bool isShown)
    {
        Animator.SetElementState(AvatarMeshElement.Glider, isShown);
        Animator.SetElementState(AvatarMeshElement.Shield, !isShown);
    }
}
