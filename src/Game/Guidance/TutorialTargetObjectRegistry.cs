using Skyline.Engine.Scenes;

namespace Skyline.Guidance;

/// <inheritdoc cref="ITutorialTargetObjectRegistry"/>
public sealed class TutorialTargetObjectRegistry : ITutorialTargetObjectRegistry
{
    private readonly Dictionary<string, List<SceneObject>> _tutorialTargetObjects = [];

    public void RegisterTargetObject(string targetObjectTag, SceneObject targetObject)
    {
        if (!_tutorialTargetObjects.TryGetValue(targetObjectTag, out var objects))
        {
            _tutorialTargetObjects[targetObjectTag] = objects = [];
        }

        objects.Add(targetObject);
    }

    public void UnregisterTargetObject(string targetObjectTag, SceneObject targetObject) =>
        _tutorialTargetObjects.GetValueOrDefault(targetObjectTag)?.Remove(targetObject);

    public IReadOnlyList<SceneObject> FindTargetObjects(string targetObjectTag) =>
        _tutorialTargetObjects.GetValueOrDefault(targetObjectTag) ?? [];
}
