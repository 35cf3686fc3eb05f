using Skyline.Engine.Scenes;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Deactivates the tagged objects.</summary>
public sealed class DisableGameObjectAction(string targetObjectTag) : TutorialAction(targetObjectTag)
{
    protected override void Execute(SceneObject target) => target.IsActive = false;
}
