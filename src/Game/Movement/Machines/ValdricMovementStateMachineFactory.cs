using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>The hero with the shield, who runs on walls and is on his feet as soon as he has come down into the city.</summary>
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
