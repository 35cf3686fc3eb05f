using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>An action on every object that is registered under a tag.</summary>
public abstract class TutorialAction(string targetObjectTag) : ITutorialAction
{
    private ITutorialTargetObjectRegistry? _registry;

    public string TargetObjectTag { get; } = targetObjectTag;

    public void Execute(Container container)
    {
        _registry ??= container.Resolve<ITutorialTargetObjectRegistry>();
        foreach (var target in _registry.FindTargetObjects(TargetObjectTag))
        {
            Execute(target);
        }
    }

    protected abstract void Execute(SceneObject target);
}
