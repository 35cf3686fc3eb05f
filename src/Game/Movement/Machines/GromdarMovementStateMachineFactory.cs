using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of Gromdar, who has an accelerating run.</summary>
public sealed class GromdarMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var acceleration = new GroundedAccelerationMovementState(Unit, settings.GroundedAccelerationSettings, CameraManager);
        ConnectLife(Empty);
        ConnectStandingUp();
        Connect(
            Empty,
            (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding),
            (acceleration, CanAccelerateOnGround), (Grounded, CanRunOnGround));
        Connect(
            FreeFallLanding,
            (acceleration, CanAccelerateOnGround), (Grounded, CanRunOnGround), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        Connect(Grounded, (FreeFall, CanStartFalling), (acceleration, CanAccelerateOnGround));
        Connect(acceleration, (FreeFall, CanStartFalling), (Grounded, IsStoppedAfterAcceleration));
        Connect(FreeFall, (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        return Empty;
    }

    private bool CanAccelerateOnGround() => CanRunOnGround() && State.ReadyToRunAcceleration;

    private bool IsStoppedAfterAcceleration() => CanRunOnGround() && Unit.Body.Velocity is { X: 0f, Z: 0f };
}
