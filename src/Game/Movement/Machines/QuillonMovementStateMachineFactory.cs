using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of heroes who run on the ground and on walls.</summary>
public sealed class QuillonMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IInputManager inputManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var (beginWallRun, wallRun) = ConnectWalls(settings, inputManager);
        ConnectLife(Empty);
        ConnectStandingUp();
        Connect(
            Empty,
            (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding), (Grounded, CanRunOnGround),
            (beginWallRun, IsWallRunningBegin), (wallRun, CanWallRunning));
        Connect(Grounded, (beginWallRun, IsWallRunningBegin), (FreeFall, CanStartFalling));
        Connect(FreeFall, (beginWallRun, IsWallRunningBegin), (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        Connect(FreeFallLanding, (Grounded, CanRunOnGround), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        return Empty;
    }
}
