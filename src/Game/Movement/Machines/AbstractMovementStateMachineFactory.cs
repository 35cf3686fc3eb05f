using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using static Skyline.Movement.Machines.MovementStateMachineFactoryType;

namespace Skyline.Movement.Machines;

/// <inheritdoc cref="IAbstractMovementStateMachineFactory"/>
public sealed class AbstractMovementStateMachineFactory(
    IMovementStateMachineFactoryConfiguration configuration,
    ICameraManager cameraManager,
    IInputManager inputManager,
    IRotationInput rotationInput,
    IGameFeaturesConfiguration gameFeaturesConfiguration) : IAbstractMovementStateMachineFactory
{
    public IMovementStateMachine GetStateMachine(IUnit unit) =>
        GetFactory(unit).GetStateMachine(configuration.GetStateMachineSettings(unit));

    public IMovementStateMachineFactory GetFactory(IUnit unit)
    {
        var type = configuration.GetStateMachineFactoryType(unit);
        return type switch
        {
            BaseEnemy => new EnemyMovementStateMachineFactory(unit),
            Tolvark => new TolvarkMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration),
            Gromdar => new GromdarMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration),
            Quillon or Kelvo => new QuillonMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration),
            Valdric => new ValdricMovementStateMachineFactory(unit, cameraManager, inputManager, rotationInput, gameFeaturesConfiguration),
            BasePlayer or Velkar or Morrath =>
                new VelkarMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration),
            _ => throw new NotImplementedException($"Movement factory for ({type}) not implemented"),
        };
    }
}
