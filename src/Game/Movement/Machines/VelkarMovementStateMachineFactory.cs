using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Movement.States.Climbing;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of heroes who swing, run on walls and perch.</summary>
public sealed class VelkarMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IInputManager inputManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var pillar = new SittingOnPillarMovementState(Unit, CameraManager, settings.OnPillarSettings);
        var crouch = new SittingCrouchMovementState(Unit, CameraManager);
        var (beginWallRun, wallRun) = ConnectWalls(settings, inputManager);
        // No transition enters the climb, but its states give the unit their skills.
        _ = new BeginClimbingMovementState(Unit, settings.BeginClimbSettings);
        _ = new ClimbingMovementState(Unit, settings.ClimbSettings);

        ConnectLife(Empty);
        Connect(
            Empty,
            (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding), (Grounded, CanRunOnGround),
            (pillar, CanSit), (beginWallRun, IsWallRunningBegin), (wallRun, CanWallRunning));

        // The jump down from a perch ends in the air, where the hero would otherwise hang for good.
        Connect(pillar, (Grounded, CanRunOnGround), (FreeFall, CanStartFalling));
        Connect(crouch, (Grounded, CanRunOnGround), (FreeFall, CanStartFalling));
        Connect(Grounded, (beginWallRun, IsWallRunningBegin), (FreeFall, CanStartFalling), (pillar, CanSit));
        Connect(FreeFall, (beginWallRun, IsWallRunningBegin), (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        Connect(
            FreeFallLanding,
            (Grounded, CanRunOnGround), (crouch, CanSit), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        return Empty;
    }
}
