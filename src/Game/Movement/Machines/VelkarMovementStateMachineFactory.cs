using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>The hero on strands.</summary>
public sealed class VelkarMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var crouch = new SittingCrouchMovementState(Unit, CameraManager);
        ConnectLife(Empty);
        Connect(Empty, (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding), (Grounded, CanRunOnGround));
        Connect(crouch, (Grounded, CanRunOnGround));
        Connect(Grounded, (FreeFall, CanStartFalling));
        Connect(FreeFall, (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        Connect(
            FreeFallLanding,
            (Grounded, CanRunOnGround), (crouch, CanSit), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        return Empty;
    }
}
