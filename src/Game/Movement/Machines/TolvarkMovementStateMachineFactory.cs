using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of Tolvark.</summary>
public sealed class TolvarkMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var initializing = new InitializingMovementState(Unit);
        ConnectLife(initializing);
        ConnectStandingUp();
        Connect(initializing, (Empty, static () => true));
        Connect(Empty, (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding), (Grounded, CanRunOnGround));
        Connect(FreeFallLanding, (Grounded, CanRunOnGround), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        Connect(Grounded, (FreeFall, CanStartFalling));
        Connect(FreeFall, (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling));
        return initializing;
    }
}
