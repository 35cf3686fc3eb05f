using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Tweens;

/// <summary>Ready-made animations of scene objects.</summary>
public static class SceneObjectTweens
{
    public static Tween ScaleTo(this SceneObject target, Vector3 scale, float duration, Ease ease = Ease.Default) =>
        Tween.To(() => target.LocalScale, value => target.LocalScale = value, scale, duration, ease);

    /// <summary>Runs on game time, and ends when the object is destroyed.</summary>
    public static TweenSequence StartScaling(this SceneObject target, Vector3 scale, float duration) =>
        new TweenSequence { Owner = target }.Append(target.ScaleTo(scale, duration, Ease.InOutQuad)).Play();
}
