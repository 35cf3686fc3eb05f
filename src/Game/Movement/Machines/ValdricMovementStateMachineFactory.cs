using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States.Gliding;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of Valdric, who runs on walls and glides wherever a skill leaves him in the air.</summary>
public sealed class ValdricMovementStateMachineFactory(
    IUnit unit,
    ICameraManager cameraManager,
    IInputManager inputManager,
    IRotationInput rotationInput,
    IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var flight = new ValdricFlightMovementState(Unit, settings.ValdricFlightSettings, CameraManager, rotationInput);
        var landing = new ValdricLandingMovementState(Unit, settings.ValdricFlightLandingSettings);
        var (beginWallRun, wallRun) = ConnectWalls(settings, inputManager, (flight, () => CanStartFalling() && State.GlidingInAir));
        Connect(Initialization, (flight, CanStartFalling), (Grounded, CanRunOnGround));
        ConnectLife(Empty);
        ConnectStandingUp();
        Connect(
            Empty,
            (flight, CanStartFalling), (flight, CanGlidingInAir), (FreeFallLanding, CanStartLanding), (landing, CanStartFlightLanding),
            (Grounded, CanRunOnGround), (beginWallRun, IsWallRunningBegin), (wallRun, CanWallRunning));
        Connect(Grounded, (beginWallRun, IsWallRunningBegin), (FreeFall, CanStartFalling));
        Connect(
            FreeFall,
            (beginWallRun, IsWallRunningBegin), (flight, CanGlidingInAir), (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        Connect(flight, (beginWallRun, IsWallRunningBegin), (landing, () => IsLanding));
        Connect(landing, (Grounded, CanRunOnGround), (FreeFall, LandingFailed));
        Connect(FreeFallLanding, (Grounded, CanRunOnGround), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        return Empty;
    }

    private bool CanGlidingInAir() => State.GlidingInAir && !State.IsOnGround;

    private bool CanStartFlightLanding() => CanRunOnGround() && State.GlidingInAir;
}
