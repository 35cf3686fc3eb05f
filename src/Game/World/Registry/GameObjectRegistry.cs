using Skyline.Engine.Scenes;

namespace Skyline.World.Registry;

/// <inheritdoc cref="IGameObjectRegistry"/>
public sealed class GameObjectRegistry : IGameObjectRegistry
{
    private readonly Dictionary<string, List<SceneObject>> _gameObjects = [];

    public void RegisterGameObject(string gameObjectTag, SceneObject gameObject)
    {
        _gameObjects.TryAdd(gameObjectTag, []);
        _gameObjects[gameObjectTag].Add(gameObject);
    }

    public void UnregisterGameObject(string gameObjectTag, SceneObject gameObject) =>
        _gameObjects.GetValueOrDefault(gameObjectTag)?.Remove(gameObject);

    public IReadOnlyList<SceneObject> FindGameObjects(string gameObjectTag) => _gameObjects.GetValueOrDefault(gameObjectTag) ?? [];
}
