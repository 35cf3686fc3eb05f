using Skyline.Presentation.Cameras;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>What falling and landing share: how hard the fall is, and which landing suits it.</summary>
public abstract class AbstractFallMovementState(IUnit unit, FreeFallMoveStateSettings settings, ICameraManager cameraManager)
    : AbstractMovementState(unit)
{
    protected FreeFallMoveStateSettings Settings { get; } = settings;

    protected ICameraManager CameraManager { get; } = cameraManager;

    protected float FallingState => Settings.FallingStateVelocityPattern.Evaluate(Body.Velocity.Y / Unit.Settings.MaxFallSpeed);

    protected FreeFallLandingConfig Landing => Settings.GetLandingConfig(FallingState, Body.HorizontalVelocity.Length());
}
