using Skyline.Presentation.Cameras;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>Base of the fall and landing states: fall strength and the choice of landing.</summary>
public abstract class AbstractFallMovementState(IUnit unit, FreeFallMoveStateSettings settings, ICameraManager cameraManager)
    : AbstractMovementState(unit)
{
    protected FreeFallMoveStateSettings Settings { get; } = settings;

    protected ICameraManager CameraManager { get; } = cameraManager;

    protected float FallingState => Settings.FallingStateVelocityPattern.Evaluate(Body.Velocity.Y / Unit.Settings.MaxFallSpeed);

    protected FreeFallLandingConfig Landing => Settings.GetLandingConfig(FallingState, Body.HorizontalVelocity.Length());
}
