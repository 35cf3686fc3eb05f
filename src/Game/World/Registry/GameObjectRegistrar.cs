using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.World.Registry;

/// <summary>Keeps its object in the <see cref="IGameObjectRegistry"/> for as long as it exists.</summary>
public sealed class GameObjectRegistrar(string gameObjectTag) : Component
{
    private IGameObjectRegistry? _gameObjectRegistry;

    [Inject]
    public void Construct(IGameObjectRegistry gameObjectRegistry)
    {
        _gameObjectRegistry = gameObjectRegistry;
        gameObjectRegistry.RegisterGameObject(gameObjectTag, Object);
    }

    protected override void OnDestroyed() => _gameObjectRegistry?.UnregisterGameObject(gameObjectTag, Object);
}
