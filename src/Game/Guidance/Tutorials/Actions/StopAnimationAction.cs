using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Stops those tagged objects that have an animator at their first frame.</summary>
public sealed class StopAnimationAction(string targetObjectTag) : TutorialAction(targetObjectTag)
{
    protected override void Execute(SceneObject target) => target.Get<UiAnimator>()?.StopAtStart();
}
