using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Plays a clip on those tagged objects that have an animator.</summary>
public sealed class PlayAnimationAction(string targetObjectTag, string animationClipName) : TutorialAction(targetObjectTag)
{
    protected override void Execute(SceneObject target) => target.Get<UiAnimator>()?.Play(animationClipName);
}
