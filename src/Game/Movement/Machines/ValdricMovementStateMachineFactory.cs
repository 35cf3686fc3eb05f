using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Movement of Valdric, who runs on walls and skips the crouch after spawning.</summary>
public sealed class ValdricMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IInputManager inputManager, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : QuillonMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration)
{
    protected override IBaseState Build(ThirdPersonMovementSettings settings)
    {
        Connect(Initialization, (Grounded, CanRunOnGround));
        return base.Build(settings);
    }
}
