using Skyline.Engine.Scenes;

namespace Skyline.Guidance;

/// <summary>Finds, by tag, the objects that tutorials and indicators point at.</summary>
public interface ITutorialTargetObjectRegistry
{
    void RegisterTargetObject(string targetObjectTag, SceneObject targetObject);

    void UnregisterTargetObject(string targetObjectTag, SceneObject targetObject);

    /// <summary>A live list once the tag is known; an empty one before.</summary>
    IReadOnlyList<SceneObject> FindTargetObjects(string targetObjectTag);
}
