using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of Tolvark, who hovers.</summary>
public sealed class TolvarkMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IInputManager inputManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : HeroMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        var initializing = new InitializingMovementState(Unit);
        var hoverSettings = settings.FloatInAirSettings
            ?? throw new InvalidOperationException("A hero who hovers needs FloatInAirSettings.");
        var hover = new FloatInAirMovementState(Unit, hoverSettings, inputManager, CameraManager);
        ConnectLife(initializing);
        ConnectStandingUp();
        Connect(initializing, (hover, CanFloatOnInitialize), (Empty, static () => true));
        Connect(Empty, (hover, CanFloatInAir), (FreeFall, CanStartFalling), (FreeFallLanding, CanStartLanding), (Grounded, CanRunOnGround));
        Connect(hover, (FreeFallLanding, CanStartLanding));
        Connect(FreeFallLanding, (Grounded, CanRunOnGround), (Empty, SkillOrReactionRunning), (FreeFall, LandingFailed));
        Connect(Grounded, (FreeFall, CanStartFalling), (hover, CanFloatInAir));
        Connect(FreeFall, (FreeFallLanding, CanStartLanding), (Empty, CanExitFromFalling), (hover, CanFloatInAir));
        return initializing;
    }

    private bool CanFloatOnInitialize() => !State.IsOnGround;

    private bool CanFloatInAir() => State.FloatInAir && !State.IsOnGround;
}
