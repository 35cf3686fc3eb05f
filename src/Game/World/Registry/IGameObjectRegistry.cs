using Skyline.Engine.Scenes;

namespace Skyline.World.Registry;

/// <summary>Lets scripted steps find scene objects by tag.</summary>
public interface IGameObjectRegistry
{
    void RegisterGameObject(string gameObjectTag, SceneObject gameObject);

    /// <summary>Removes one registration, if there is one.</summary>
    void UnregisterGameObject(string gameObjectTag, SceneObject gameObject);

    /// <summary>The objects in order of registration; empty for an unknown tag.</summary>
    IReadOnlyList<SceneObject> FindGameObjects(string gameObjectTag);
}
