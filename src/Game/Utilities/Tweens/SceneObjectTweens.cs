using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Tweens;

/// <summary>Ready-made animations of things in the city. They run on game time and end when their object is destroyed.</summary>
public static class SceneObjectTweens
{
    public static TweenSequence StartScaling(this SceneObject thing, Vector3 scale, float duration) => new TweenSequence { Owner = thing }
        .Append(Tween.To(() => thing.LocalScale, value => thing.LocalScale = value, scale, duration, Ease.InOutQuad))
        .Play();
}
