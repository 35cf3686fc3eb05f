using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;

namespace Skyline.Movement.Machines;

/// <inheritdoc cref="IAbstractMovementStateMachineFactory"/>
public sealed class AbstractMovementStateMachineFactory(
    IMovementStateMachineFactoryConfiguration configuration,
    ICameraManager cameraManager,
    IInputManager inputManager,
    IGameFeaturesConfiguration gameFeaturesConfiguration) : IAbstractMovementStateMachineFactory
{
    public IMovementStateMachine GetStateMachine(IUnit unit) =>
        GetFactory(unit).GetStateMachine(configuration.GetStateMachineSettings(unit));

    public IMovementStateMachineFactory GetFactory(IUnit unit)
    {
        var type = configuration.GetStateMachineFactoryType(unit);
        return type switch
        {
            MovementStateMachineFactoryType.BaseEnemy => new EnemyMovementStateMachineFactory(unit),
            MovementStateMachineFactoryType.Tolvark => new TolvarkMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration),
            MovementStateMachineFactoryType.Gromdar => new GromdarMovementStateMachineFactory(unit, cameraManager, gameFeaturesConfiguration),
            MovementStateMachineFactoryType.Quillon or MovementStateMachineFactoryType.Kelvo or MovementStateMachineFactoryType.Valdric =>
                new QuillonMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration),
            MovementStateMachineFactoryType.BasePlayer or MovementStateMachineFactoryType.Velkar or MovementStateMachineFactoryType.Morrath =>
                new VelkarMovementStateMachineFactory(unit, cameraManager, inputManager, gameFeaturesConfiguration),
            _ => throw new NotImplementedException($"Movement factory for ({type}) not implemented"),
        };
    }
}
