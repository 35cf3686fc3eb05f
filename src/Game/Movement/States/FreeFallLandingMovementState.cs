using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>Plays the landing that matches the fall's strength.</summary>
public sealed class FreeFallLandingMovementState(IUnit unit, FreeFallMoveStateSettings settings, ICameraManager cameraManager)
    : AbstractFallMovementState(unit, settings, cameraManager)
{
    private double _exitTime;
    private bool _hasTouchedGround;

    public override void Enter()
    {
        UseCamera(CameraManager, CameraType.Game);
        _hasTouchedGround = false;
        var landing = Landing;
        var duration = Animator.SetTrigger(landing.LandingAnimation);
        _exitTime = Runtime.Current.Clock.GameTime + duration * landing.AnimationDurationScale;
    }

    public override void Exit()
    {
        Attributes.TryRemove(UnitAttributesUtility.Landing);
        if (!State.IsOnGround)
        {
            UnitUtils.ResetWalkingSurface(Unit);
        }
    }

    public override void OnFixedUpdate() => TrySetWalkingSurface();

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        UnitUtils.ResetSkinLookDirection(Unit);
        Body.ApplyVelocity(FrameTime);
        if (Body.IsGrounded)
        {
            // Or a jump out of the landing would first have to make up for the fall.
            Body.Velocity = Body.HorizontalVelocity;
        }

        // Past a roof's edge, or when the car below drives away, he falls on.
        var hasLostGround = _hasTouchedGround && !State.IsOnGround;
        _hasTouchedGround |= State.IsOnGround;
        if (hasLostGround || Runtime.Current.Clock.GameTime >= _exitTime)
        {
            Attributes.TryRemove(UnitAttributesUtility.Landing);
        }
    }
}
