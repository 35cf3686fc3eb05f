using Skyline.Engine.Scenes;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Activates the tagged objects.</summary>
public sealed class EnableGameObjectAction(string targetObjectTag) : TutorialAction(targetObjectTag)
{
    protected override void Execute(SceneObject target) => target.IsActive = true;
}
